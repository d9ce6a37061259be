// Each of them is asked for where it is shown. From here they come in one go, beside the code that will ask.
import '@/core/i18n/older/tables/th-TH.json'
import '@zv/navigation/texts/th-TH.json'
import '@zv/screens/home/texts/th-TH.json'
