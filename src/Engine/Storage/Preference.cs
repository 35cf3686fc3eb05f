namespace Skyline.Engine.Storage;

/// <summary>One stored value, an int, a float or a string, and whether it is protected in the file.</summary>
internal readonly record struct Preference(object Value, bool IsProtected);
