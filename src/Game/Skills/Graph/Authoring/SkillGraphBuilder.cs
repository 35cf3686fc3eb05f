using Skyline.Skills.Graph.Nodes;
using Skyline.Skills.Graph.Variables;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Authoring;

/// <summary>Declares the variables of a skill graph and joins its steps. One variable object serves every node that uses it.</summary>
public sealed class SkillGraphBuilder
{
    private readonly SkillContext _graph;

    public SkillGraphBuilder(string name)
    {
        _graph = new SkillContext(name);
        Unit = Variable(SkillVariableNames.Unit, new UnitSharedVariable());
        ValidRange = Variable(SkillVariableNames.ValidRange, new Vector2SharedVariable());
        AutoRun = Variable(SkillVariableNames.AutoRun, new BoolSharedVariable());
        Joystick = Variable(SkillVariableNames.Joystick, new Vector2SharedVariable());
        Button = Variable(SkillVariableNames.Button, new ButtonStateSharedVariable());
        Targets = Variable(SkillVariableNames.Targets, new UnitListSharedVariable());
    }

    public UnitSharedVariable Unit { get; }

    public Vector2SharedVariable ValidRange { get; }

    public BoolSharedVariable AutoRun { get; }

    public Vector2SharedVariable Joystick { get; }

    public ButtonStateSharedVariable Button { get; }

    /// <summary>What the skill's search found when it was used.</summary>
    public UnitListSharedVariable Targets { get; }

    /// <summary>Shares a variable between nodes. It keeps its value from one use of the skill to the next.</summary>
    public T Variable<T>(string name, T variable) where T : SharedVariable
    {
        if (_graph.GetVariable(name) is not null)
        {
            throw new ArgumentException($"The graph '{_graph.Name}' has the variable '{name}' twice.");
        }

        variable.Name = name;
        variable.IsShared = true;
        _graph.AddVariable(variable);
        return variable;
    }

    /// <param name="steps">The main walk.</param>
    /// <param name="onInterrupt">What puts the unit back in order when the skill is cut short.</param>
    public SkillContext Build(IReadOnlyList<Step> steps, IReadOnlyList<Step>? onInterrupt = null)
    {
        Add(new StartTaskNode(), steps);
        if (onInterrupt is [_, ..])
        {
            Add(new InterruptTaskNode(), onInterrupt);
        }

        return _graph;
    }

    private void Add(BaseSkillTaskNode entry, IReadOnlyList<Step> steps)
    {
        entry.Output(BaseSkillTaskNode.NextPortName).ConnectTo(Steps.Chain(steps).Entry);
        _graph.Add(entry);
    }
}
