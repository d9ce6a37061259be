// Phones show focus and tame motion by themselves.
export {}
