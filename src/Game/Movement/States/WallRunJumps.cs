using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Movement.States;

/// <summary>The exits from a wall run: a jump off, a jump onto the roof, and a web jump up.</summary>
internal sealed class WallRunJumps(IUnit unit, WallRunningMovementStateSettings settings, IInputManager inputs)
{
    private ButtonState _webSwingButtonState;
    private ButtonState _webZipButtonState;
    private bool _jumpsOnRelease;

    /// <summary>The hero has left the wall, or is about to.</summary>
    public bool IsStarted { get; private set; }

    private bool IsSwingHeld => _webSwingButtonState == ButtonState.Hold;

    private IUnitBody Body => unit.Body;

    /// <summary>The hero faces the wall.</summary>
    private Vector3 WallNormal => -Body.Forward;

    public void Begin()
    {
        IsStarted = false;
        _webZipButtonState = StateOf(settings.WebZipSkillExecutor);
        _webSwingButtonState = StateOf(settings.WallRunSkillExecutor);
        _jumpsOnRelease = settings.JumpByReleaseWebSwingButton && IsSwingHeld;

        // The press that has brought the hero to the wall must not throw him off again.
        _webSwingButtonState = _webSwingButtonState == ButtonState.Press ? ButtonState.None : _webSwingButtonState;
        inputs.States.OnSetState += SetButtonState;
    }

    public void End() => inputs.States.OnSetState -= SetButtonState;

    /// <summary>Starts the jump that the player's buttons ask for, if any.</summary>
    public bool TryByButton()
    {
        if (unit.State.DisableSkillInput)
        {
            return false;
        }

        if (CanWebZip() && TryWebZipJump())
        {
            return true;
        }

        var isAsked = _jumpsOnRelease ? !IsSwingHeld : _webSwingButtonState == ButtonState.Press;
        if (isAsked)
        {
            JumpOut(isLostSurface: true, jumpOut: true);
        }

        return isAsked;
    }

    public void JumpOut(bool isLostSurface, bool jumpOut)
    {
        var (direction, isBackFlip) = GetJumpOutData(isLostSurface, jumpOut);
        unit.State.Attributes.TryApply(UnitAttributesUtility.GlidingInAir);
        Execute(settings.JumpAwaySkill, direction, isBackFlip);
    }

    public void JumpOnRoof()
    {
        var runDirection = Body.Velocity.Normalized();
        var direction = runDirection.WithY(Rise(runDirection.Y)) - WallNormal * settings.MinimalJumpOutOnRoofNormal;
        unit.State.Attributes.TryRemove(UnitAttributesUtility.GlidingInAir);
        Execute(settings.JumpAwaySkill, direction.Normalized(), false, true);
    }

    private ButtonState StateOf(ActiveSkillModel? skill) =>
        skill is null ? ButtonState.None : inputs.States.GetActionState(skill.SkillFamily).State;

    private void SetButtonState(string action, ButtonState state, float duration)
    {
        if (action == settings.JumpSkillFamilyExecutor && !unit.State.DisableSkillInput)
        {
            JumpOut(isLostSurface: false, jumpOut: true);
        }
        else if (action == settings.WebZipSkillExecutor?.SkillFamily)
        {
            _webZipButtonState = state;
        }
        else if (action == settings.WallRunSkillExecutor?.SkillFamily && action == settings.WebSwingSkill?.SkillFamily)
        {
            _webSwingButtonState = state;
        }
    }

    /// <summary>A strand up the wall is for those moments in which no common zip can start.</summary>
    private bool CanWebZip() =>
        settings is { EnableLongRoofJump: true, DisableWebSkills: false, WebZipSkillExecutor: { } zip }
        && _webZipButtonState is ButtonState.Press or ButtonState.Tap or ButtonState.Hold
        && !unit.CombatManager.ActiveSkills.Get(zip).IsAvailable(zip.SkillFamily, _webSwingButtonState)
        && Maths.Angle(Body.Velocity, Maths.Up) <= settings.MaxAngleToJumpOnRoof;

    private bool TryWebZipJump()
    {
        var facing = Body.Forward;
        var above = facing * Body.Radius + Maths.Up * settings.RoofEdgeDistance;
        if (unit.Detector.HasSurface(out _, above, facing, Body.Radius * 2f))
        {
            Execute(settings.SimplyJumpWebSkill, Body.Position + Maths.Up * settings.JumpWebDistance, WallNormal);
            return true;
        }

        if (!unit.Detector.HasSurfaceUnderEdge(out var roof, Body.Position, settings.RoofEdgeDistance)
            || Maths.Angle(Maths.Up, roof.Normal) > settings.MaxAngleToJumpOnRoof
            || unit.Detector.HasCeiling(Body.ColliderCenter, settings.RoofEdgeDistance))
        {
            return false;
        }

        DevLogs.Log(Body.Transform!, "Roof web jump");
        Execute(settings.JumpAwayWebSkill, Body.Position.WithY(roof.Point.Y), WallNormal);
        return true;
    }

    private (Vector3 Direction, bool IsBackFlip) GetJumpOutData(bool isLostSurface, bool jumpOut)
    {
        var normal = WallNormal;
        if (settings.UseCameraRayForJump)
        {
            return (GetCameraJump(normal), false);
        }

        var runDirection = Body.Velocity.Normalized();
        var outward = normal * settings.MinimalJumpOutNormal;
        if (Maths.Angle(Maths.Up, Body.Velocity) > settings.MinimalAngleForBackflip)
        {
            var direction = jumpOut ? runDirection + outward : runDirection - outward;
            return (direction.WithY(MathF.Max(direction.Y, settings.MinimalJumpOutY)).Normalized(), false);
        }

        if (isLostSurface && !jumpOut)
        {
            var direction = runDirection - outward;
            return (direction.WithY(MathF.Max(direction.Y, settings.MinimalJumpOutY)), false);
        }

        return ((Maths.Up + normal).Normalized(), !isLostSurface);
    }

    /// <summary>Away from the wall as the player's view would bounce off it.</summary>
    private Vector3 GetCameraJump(Vector3 normal)
    {
        var view = (Body.Position - Runtime.Current.Cameras.Output.Position).Normalized();
        var bounced = Vector3.Reflect(view, normal).Normalized();
        var direction = bounced.WithY(Rise(bounced.Y));
        return Vector3.Dot(normal, direction) > 0f
            ? direction.Normalized()
            : (Maths.Up * direction.Y + normal * settings.MinimalJumpOutNormal).Normalized();
    }

    private float Rise(float y) => MathF.Abs(y) >= settings.MinimalJumpOutY ? MathF.Min(MathF.Abs(y), 1f) : settings.MinimalJumpOutY;

    private void Execute(ActiveSkillModel? model, params object[] arguments)
    {
        IsStarted = true;
        var skills = unit.CombatManager.ActiveSkills;
        skills.InterruptAll();
        var tasks = unit.CombatManager.SkillTaskManager;
        if (model is null || tasks?.StartSkill(skills.Get(model), ButtonState.None, arguments) != SkillResponseType.SuccessUsage)
        {
            // A hero who can't jump falls: nobody may hang on a wall for ever.
            unit.State.Attributes.TryRemove(UnitAttributesUtility.WallRunning);
        }
    }
}
