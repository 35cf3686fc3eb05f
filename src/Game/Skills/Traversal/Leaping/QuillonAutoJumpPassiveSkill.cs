using System.Collections;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;
using Skyline.Units.States;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Traversal.Leaping;

/// <summary>Makes a hero who runs fast at an edge leap by himself, as high as he can.</summary>
public sealed class QuillonAutoJumpPassiveSkill(QuillonAutoJumpPassiveSkillModel model, IUnit unit)
    : AbstractPassiveSkill<QuillonAutoJumpPassiveSkillModel>(model, unit)
{
    private const float HoldDuration = 10f;

    private readonly CoroutineContainer _jumpExecutor = new();

    private bool IsJumpDue => Unit.State is { Control: UnitControl.Player, IsMoving: true, IsOnGround: true }
        && Unit.Body.HorizontalVelocity.Length() >= Model.MinimalVelocityToJump
        && EdgeSense.IsAtEdge(Unit, Model.DistanceToEdgeToJump);

    protected override void EnableOnUnit() => _jumpExecutor.Start(WatchForEdges());

    protected override void DisableOnUnit() => _jumpExecutor.Stop();

    private IEnumerator WatchForEdges()
    {
        var skills = Unit.CombatManager.ActiveSkills;
        while (Unit.IsExist)
        {
            // The push-off happens on the ground, and must not start over in each of its frames.
            if (IsJumpDue && skills.Get(Model.JumpSkillModel) is { Status: not SkillStatus.Running } jump)
            {
                skills.InterruptAll();
                jump.Use(ButtonState.None, HoldDuration);
            }

            yield return null;
        }
    }
}
