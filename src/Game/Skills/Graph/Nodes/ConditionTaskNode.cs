/*
 * Resolves both branches and lets the subclass's ConditionResult pick one each time Next is read,
 * so an answer is never stored. CanLaunch decides whether a port may lead here at all.
 */
namespace Skyline.Skills.Graph.Nodes;

/// <summary>Chooses between a true and a false branch at the moment the walk leaves it.</summary>
public abstract class ConditionTaskNode : BaseSkillTaskNode
{
    public const string TruePortName = "trueResult";
    public const string FalsePortName = "falseResult";

    public ISkillTaskNode? TrueNode => field ??= GetOutputNode(TruePortName);

    public ISkillTaskNode? FalseNode => field ??= GetOutputNode(FalsePortName);

    public ISkillTaskNode? InterruptNode => field ??= GetOutputNode(InterruptPortName);

    public bool Condition => ConditionResult;

    public override ISkillTaskNode? Next => ConditionResult ? TrueNode : FalseNode;

    public override ISkillTaskNode? Interrupted => InterruptNode;

    public override bool CanLaunch => IsAvailableToStart;

    protected abstract bool ConditionResult { get; }

    /// <summary>
    /// A missing false branch bars the node only while the condition is false; a missing true
    /// branch bars it either way.
    /// </summary>
    protected virtual bool IsAvailableToStart => TrueNode is not null && (FalseNode is not null || ConditionResult);

    public override void CachePorts() => _ = (TrueNode, FalseNode, InterruptNode);
}
