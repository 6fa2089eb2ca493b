using System.Globalization;
using Zintaro.Content;

// Arguments: the folder of the sources, the folder of the packed files, the assembly with the fonts.
CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
var faults = Packer.Pack(args[0], args[1], args[2]);
foreach (var fault in faults)
    Console.Error.WriteLine(fault);
return faults.Count == 0 ? 0 : 1;
