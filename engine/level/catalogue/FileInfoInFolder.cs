namespace VoZurovaRevevo.Triple;

/// <summary>What the editor's icon files tell about an element.</summary>
public readonly record struct FileInfoInFolder(string showName, string iconPath, string secondFolder);
