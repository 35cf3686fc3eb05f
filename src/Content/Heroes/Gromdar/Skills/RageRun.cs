using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Controls;
using Skyline.Presentation.Input;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes.Hits;
using Skyline.Skills.Graph.Nodes.Members;
using Skyline.Skills.Graph.Nodes.UnitMotion;
using Skyline.Skills.Graph.Nodes.Visuals;
using Skyline.Skills.Graph.Variables.Types;
using static Skyline.Skills.Graph.Authoring.Steps;

namespace Skyline.Content.Heroes.Gromdar.Skills;

/// <summary>A charge that the stick steers, and that fells whoever is in its way.</summary>
public static class RageRun
{
    public static ContextBasedSkillModel Create() => new()
    {
        Key = "RageRun",
        SkillFamily = SkillFamilies.Sprint,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 7f,
        AllowRun = true,
        Context = CreateGraph(),
    };

    private static SkillContext CreateGraph()
    {
        var graph = new SkillGraphBuilder("RageRun");
        var usualSpeed = graph.Variable("Usual speed", new FloatSharedVariable());
        var ram = ComboHits.Final(Triggers.Power[1], 22f);
        (ram.Collider.Collider, ram.Collider.ForwardOffset) = (new Vector3(2.4f, 2.4f, 2.4f), 0f);
        Step RunAt(FloatSharedVariable speed) =>
            new SetFieldValueTaskNode { EditedObject = graph.Unit, FieldRoute = "Movement/RunSpeed", NewValue = speed };
        Step CalmDown() => Chain(new StopLongAttackTaskNode(), RunAt(usualSpeed));

        return graph.Build(
            [
                new FieldSelectorTaskNode { Source = graph.Unit, FieldRoute = "Movement/RunSpeed", Result = usualSpeed },
                new TurnToJoystickTaskNode { Stick = graph.Joystick },
                new PlayAnimationTaskNode { Animation = ram.AttackTrigger },
                new ShakeCameraTaskNode { ShakeFactor = 0.6f },
                RunAt(13f),
                new StartLongAttackTaskNode { Damage = ram },
                Meanwhile(new RotateUnitTaskNode { Stick = graph.Joystick, Speed = 60f }),
                Delay(2.5f),
                CalmDown(),
            ],
            onInterrupt: [CalmDown()]);
    }
}
