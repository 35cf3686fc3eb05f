using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>A new random point in a level square around another one, at every read.</summary>
public sealed class RandomPointProvider : AbstractPositionProviderTaskNode
{
    public required IPositionProvider SourcePoint
    {
        get => RequireOutput<IPositionProvider>("sourcePoint");
        init => Connect("sourcePoint", value);
    }

    public required FloatSharedVariable Radius { get; init; }

    public override Vector3 Position =>
        SourcePoint.Position + RandomServiceProvider.GetDefault().InsideUnitCircle().ToVector3() * Radius.Value;
}
