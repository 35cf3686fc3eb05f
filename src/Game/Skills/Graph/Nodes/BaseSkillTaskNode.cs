/*
 * Carries the life cycle that task nodes share: InitVariables links shared fields to the graph's
 * variables, CachePorts resolves the exits, and Enter and Exit bracket the work and keep the
 * running flags. Subclasses put their work into OnEnter, OnUpdate and OnExit. The port helpers
 * turn a port name into a node, or raise an error that names the node and its graph.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using Skyline.Engine.Graphs;
using Skyline.Skills.Graph.Variables;

namespace Skyline.Skills.Graph.Nodes;

/// <summary>The base of all task nodes: instant, without exits and without work until a subclass says otherwise.</summary>
public abstract class BaseSkillTaskNode : GraphNode, ISkillTaskNode
{
    public const string NextPortName = "next";
    public const string InterruptPortName = "interrupt";

    public bool IsRunning { get; private set; }

    public bool IsInterrupted { get; private set; }

    public virtual bool Instant => true;

    public virtual bool CanLaunch => true;

    public virtual ISkillTaskNode? Next => null;

    public virtual ISkillTaskNode? Interrupted => null;

    protected SkillContext Context => (SkillContext)Graph!;

    public void InitVariables()
    {
        foreach (var field in SkillContextUtility.GetFields(this, shared: true))
        {
            // Variables that are not marked as shared are skipped and keep the value authored on
            // the node.
            if (field.GetValue(this) is SharedVariable { IsShared: true } variable)
            {
                variable.Link(Context.GetVariable(variable.Name));
            }
        }
    }

    /// <summary>
    /// Reading the properties is the work: an override that stores its result resolves the port
    /// here. With ??= a null is not kept, so a port that led nowhere is looked up again at the next
    /// read.
    /// </summary>
    public virtual void CachePorts() => _ = (Next, Interrupted);

    public void Enter()
    {
        // Set before the hook, so that OnEnter and any condition it asks already see the node as
        // running.
        IsRunning = true;
        OnEnter();
    }

    public void Exit()
    {
        // The hook still sees both flags, which are cleared after it. A second Exit runs it again,
        // so overrides must bear that.
        OnExit();
        IsRunning = IsInterrupted = false;
    }

    /// <summary>
    /// Has an effect only between Enter and Exit; on a node that is not running the flag becomes
    /// false.
    /// </summary>
    public void Interrupt() => IsInterrupted = IsRunning;

    public virtual IEnumerator OnUpdate() => Enumerable.Empty<object>().GetEnumerator();

    public virtual void HandleAnimationEvent(string eventName)
    {
    }

    protected virtual void OnEnter()
    {
    }

    protected virtual void OnExit()
    {
    }

    protected override void OnCopied()
    {
        // Replaces each variable with its clone, so that the copied node and its source do not
        // hold the same object.
        foreach (var field in SkillContextUtility.GetFields(this, shared: true))
        {
            field.SetValue(this, (field.GetValue(this) as SharedVariable)?.Clone());
        }
    }

    /// <summary>The node that a port leads to, through folders; null if there is none or it can't launch.</summary>
    protected ISkillTaskNode? GetOutputNode(string portName) => FindOutput(portName)?.Connection switch
    {
        { Node: FolderNode folder } port => folder.GetNodeInsideFolder(port.Name),
        { Node: ISkillTaskNode node } => node.CanLaunch ? node : null,
        _ => (Folder as FolderNode)?.GetNodeOutsideFolder(this, portName),
    };

    /// <summary>
    /// Unlike GetOutputNode, this ignores CanLaunch and folders, so a condition without branches
    /// can still be asked.
    /// </summary>
    protected ConditionTaskNode? GetConditionalOutputNode(string portName) => FindOutput(portName)?.Connection?.Node as ConditionTaskNode;

    protected T RequireOutput<T>(string portName) where T : class =>
        GetOutputNode(portName) as T ?? throw AuthoringError($"has no {typeof(T).Name} at its port '{portName}'");

    protected T Require<T>(GenericSharedVariable<T?> variable, [CallerArgumentExpression(nameof(variable))] string field = "")
        where T : class => variable.Value ?? throw AuthoringError($"has no value in {field}");

    protected void Connect(string portName, object node) => Output(portName).ConnectTo(((GraphNode)node).Input());

    private InvalidOperationException AuthoringError(string fault) => new($"'{Name}' in the graph '{Context.Name}' {fault}.");
}
