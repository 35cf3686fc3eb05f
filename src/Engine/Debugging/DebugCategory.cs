namespace Skyline.Engine.Debugging;

/// <summary>A group of the debug panel's options; smaller orders come first.</summary>
public readonly record struct DebugCategory(string Title, int Order = 0);
