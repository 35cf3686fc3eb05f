using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Randomness;

/// <summary>Chooses among colours.</summary>
public sealed class ValuesColorSplitter : ValuesSplitter<Color>;
