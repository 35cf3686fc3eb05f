namespace Skyline.Utilities.Randomness;

/// <summary>Chooses among texts.</summary>
public sealed class ValuesStringSplitter : ValuesSplitter<string>;
