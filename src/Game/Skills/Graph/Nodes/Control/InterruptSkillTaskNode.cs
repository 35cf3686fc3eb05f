namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Interrupts the skill, which starts the interrupt walk.</summary>
public sealed class InterruptSkillTaskNode : TwoSideSkillNode
{
    protected override void OnEnter() => Context.Launcher.Interrupt();
}
