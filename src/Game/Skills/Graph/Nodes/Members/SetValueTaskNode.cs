/*
 * Passes the source's value to the result; an InvalidCastException on the way is logged and goes
 * no further.
 */
using Skyline.Skills.Graph.Variables;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Graph.Nodes.Members;

/// <summary>Copies one variable into another, or empties it.</summary>
public sealed class SetValueTaskNode : TwoSideSkillNode
{
    public SharedVariable? Source { get; init; }

    public required SharedVariable Result { get; init; }

    protected override void OnEnter()
    {
        try
        {
            // Without a source this passes null, which is how the result is emptied.
            Result.SetValue(Source?.GetValue());
        }
        catch (InvalidCastException error)
        {
            DevLogs.Log(error.Message);
        }
    }
}
