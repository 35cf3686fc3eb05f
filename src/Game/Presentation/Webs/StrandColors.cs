using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Webs;

/// <summary>Tints the strands that are shot from a model.</summary>
public sealed class StrandColors(Gradient colors) : Component
{
    /// <summary>From the hand to the far end.</summary>
    public Gradient Colors { get; } = colors;
}
