/*
 * Checks that the route leads to a member and that the new value has the member's type, and only
 * then writes it. Each failed check throws, which leaves the object unwritten.
 */
using Skyline.Skills.Graph.Variables;

namespace Skyline.Skills.Graph.Nodes.Members;

/// <summary>Writes a member of an object along a route of names.</summary>
public sealed class SetFieldValueTaskNode : TwoSideSkillNode
{
    public required string FieldRoute { get; init; }

    public required SharedVariable EditedObject { get; init; }

    public required SharedVariable NewValue { get; init; }

    protected override void OnEnter()
    {
        var edited = EditedObject.GetValue() ?? throw new NullReferenceException("Edited object is null. Cant set field");
        if (!SkillContextUtility.HasField(edited, FieldRoute, out _, out var type))
        {
            throw new NotImplementedException("Edited object is not contains field:" + FieldRoute);
        }

        // The match is exact, with no conversion: an int does not pass for a float member. A null
        // value has no type and is refused.
        if (NewValue.GetValue()?.GetType() != type)
        {
            throw new InvalidCastException("Object field type not equals value type");
        }

        SkillContextUtility.SetField(edited, NewValue.GetValue(), FieldRoute);
    }
}
