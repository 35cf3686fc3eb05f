/*
 * Turns the connected direction by the extra rotation, looks for a unit along it from the start
 * point, and changes the target only on a find.
 */
using Skyline.Skills.Graph.Nodes.Providers;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Queries;

/// <summary>Finds the unit along a ray; without one, the output keeps its value.</summary>
public sealed class GetTargetInRayFromBoneTaskNode : RayTargetTaskNode
{
    public required IPositionProvider StartPosition
    {
        get => RequireOutput<IPositionProvider>("startPosition");
        init => Connect("startPosition", value);
    }

    public required IPositionProvider Direction
    {
        get => RequireOutput<IPositionProvider>("direction");
        init => Connect("direction", value);
    }

    public required FloatSharedVariable Length { get; init; }

    public Vector3SharedVariable ExtraRotation { get; init; } = new();

    protected override void OnEnter()
    {
        // Without a unit neither provider is read and the target stays.
        if (Unit.Value is not null)
        {
            // Rotate drops the direction's length, so the reach of the ray comes from Length
            // alone.
            var direction = RotateVectorUtilityProvider.Rotate(Direction.Position, ExtraRotation.Value);
            OutputTarget.Value = FindUnit(StartPosition.Position, direction, Length) ?? OutputTarget.Value;
        }
    }
}
