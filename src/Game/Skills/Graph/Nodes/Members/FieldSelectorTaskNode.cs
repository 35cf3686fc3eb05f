using Skyline.Skills.Graph.Variables;

namespace Skyline.Skills.Graph.Nodes.Members;

/// <summary>Reads a member of an object along a route of names.</summary>
public sealed class FieldSelectorTaskNode : TwoSideSkillNode
{
    public required string FieldRoute { get; init; }

    public required SharedVariable Source { get; init; }

    public required SharedVariable Result { get; init; }

    protected override void OnEnter()
    {
        var source = Source.GetValue()
            ?? throw new NullReferenceException("Source object is null. Cant get field with route " + FieldRoute);
        if (!SkillContextUtility.HasField(source, FieldRoute, out var value, out var type))
        {
            throw new NotImplementedException("Source object is not contains field:" + FieldRoute);
        }

        // A member may be declared as an interface, which no value has as its exact type.
        if (Result.GetValue() is { } held && !type!.IsInstanceOfType(held))
        {
            throw new InvalidCastException("Source field type not equals output type");
        }

        Result.SetValue(value);
    }
}
