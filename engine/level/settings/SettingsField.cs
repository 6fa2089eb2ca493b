namespace VoZurovaRevevo.Triple;

/// <summary>One setting of a placed element, as a level file holds it.</summary>
/// <param name="Key">Its name in the file.</param>
/// <param name="Required">Whether a file without it is invalid; otherwise the default stands.</param>
/// <param name="IsFlag">Whether anything but 1 counts as 0.</param>
public readonly record struct SettingsField(string Key, int Default, bool Required = false, bool IsFlag = false);
