using System.Collections;

namespace Skyline.Skills.Graph.Nodes;

/// <summary>Where the interrupt walk begins, after one frame.</summary>
public sealed class InterruptTaskNode : BaseSkillTaskNode
{
    public override ISkillTaskNode? Next => field ??= GetOutputNode(NextPortName);

    public override IEnumerator OnUpdate()
    {
        yield return null;
    }
}
