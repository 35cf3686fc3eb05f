namespace Skyline.Utilities.Randomness;

/// <summary>Chooses among whole numbers.</summary>
public sealed class ValueIntSplitter : ValuesSplitter<int>;
