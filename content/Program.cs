using System.Globalization;
using Zintaro.Content;

// content <folder of the sources> <folder of the packed files>
CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
var faults = Packer.Pack(args[0], args[1]);
foreach (var fault in faults)
    Console.Error.WriteLine(fault);
return faults.Count == 0 ? 0 : 1;
