using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Play.Tests.Skills;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;
using Skyline.Units.Attributes;

namespace Skyline.Play.Tests.Heroes;

/// <summary>What skills, reactions and missions may change about a hero and his view for a while, as he is at this moment.</summary>
internal sealed class HeroCondition(GameDriver player, SkillArena arena)
{
    private readonly (string Name, object? Value)[] _traits = [.. Read(player, arena)];

    /// <summary>What is not as it was in another moment.</summary>
    public string Compare(HeroCondition other) => string.Join(", ", _traits.Except(other._traits).Select(trait =>
        $"{trait.Name} is {trait.Value}, not {other._traits.First(each => each.Name == trait.Name).Value}"));

    private static IEnumerable<(string Name, object? Value)> Read(GameDriver player, SkillArena arena)
    {
        var hero = player.Hero;
        var (body, cameras) = (hero.Body.Transform!, player.Service<ICameraManager>());
        var camera = cameras.PlayerCamera;
        yield return ("hero", player.HeroName);
        yield return ("state", player.State);

        // A jump along a wall leaves its attribute to the next wall run.
        yield return ("attributes", string.Join(' ', hero.State.Attributes.Attributes
            .Where(static each => each != UnitAttributesUtility.WallRunningJump).Select(static each => each.Name).Order()));
        yield return ("skill", player.Skill);
        yield return ("reaction", hero.CombatManager.ReactionManager.HasActive);
        yield return ("layer", body.Layer);
        yield return ("trigger", hero.Body.IsTrigger);
        yield return ("height", hero.Body.Height);
        yield return ("gravity", hero.Body.Gravity);
        yield return ("speed", (hero.Movement.MaxSpeed, hero.Movement.RunSpeed, hero.Animator.AnimatorSpeed));
        yield return ("velocity", hero.Body.HorizontalVelocity.Length() > 0.1f);
        yield return ("root motion", hero.Movement.DisableRootMotion);
        yield return ("tilt", (body.Up.Y < 0.999f, hero.Animator.SkinTransform!.Up.Y < 0.99f));
        yield return ("invisible", hero.Animator.Invisible.Value);
        yield return ("control", player.HasControl && hero is { CanMove: true, CanUseSkill: true });
        yield return ("input", (hero.State.DisableSkillInput, hero.State.DisableMovementInput));
        yield return ("lost skills", string.Join(' ', hero.CombatManager.ActiveSkills.AllSkills
            .Where(static skill => !skill.IsEnabled).Select(static skill => skill.Key).Order()));
        yield return ("strands", arena.Strands);
        yield return ("time", Runtime.Current.Clock.TimeScale);
        yield return ("camera", camera == cameras.GetCamera(CameraType.Game) || camera == cameras.GetCamera(CameraType.Battle));
        yield return ("live camera", Runtime.Current.Cameras.Active == (camera.FreeLookCamera ?? camera.VirtualCamera));
        yield return ("camera's input", camera.EnabledInput);
        yield return ("camera's target", camera.FollowedTraget is { } target && Vector3.Distance(target.Position, player.Position) < 3f);
    }
}
