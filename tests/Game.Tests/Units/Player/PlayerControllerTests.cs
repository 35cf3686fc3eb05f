using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Engine.Core.Reactive;
using Skyline.Movement;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Tests.Units.Player;

public sealed class PlayerControllerTests : UnitTest
{
    private readonly ReactiveProperty<Vector2> _stick = new();
    private readonly InputStates _buttons = new(0.25f);

    [Fact]
    public void The_stick_moves_the_hero_as_the_camera_sees_it()
    {
        var unit = NewPlayer(cameraForward: Vector2.UnitX);
        _stick.Value = new Vector2(0f, 0.5f);
        Frames(2);
        Assert.EndsWith("Move(<1, 0>, True)", Dummy.Calls(unit.Movement));
        Assert.Equal((new Vector2(0f, 0.5f), Vector2.UnitX), (unit.State.PureStickDirection, unit.State.StickDirection));
        Assert.True(unit.State.Attributes.Has(UnitAttributesUtility.ControlledByJoystick));

        unit.State.DisableMovementInput = true;
        _stick.Value = new Vector2(0f, 1f);
        Frames(1);
        unit.State.DisableMovementInput = false;
        Dummy.Calls(unit.Movement);
        Frames(1);
        Assert.Equal("Move(<1, 0>, True)", Dummy.Calls(unit.Movement));
        Assert.True(unit.State.Attributes.Has(UnitAttributesUtility.ControlledByJoystick));
    }

    [Fact]
    public void Buttons_reach_the_skills_only_while_the_hero_may_use_them()
    {
        var unit = NewPlayer(Vector2.UnitY);
        var skills = Dummy.Of<ISkillTaskManager>();
        Dummy.Set(unit.CombatManager, nameof(ICombatManager.SkillTaskManager), skills);

        _buttons.Press(SkillFamilies.Ultimate);
        Assert.Equal("HandleEvent(Ultimate, Press, 0)", Dummy.Calls(skills));
        unit.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
        _buttons.Release(SkillFamilies.Ultimate);
        unit.State.Attributes.TryRemove(UnitAttributesUtility.CinematicPlaying);
        unit.IsActive = false;
        _buttons.Press(SkillFamilies.Ultimate);
        Assert.Equal("", Dummy.Calls(skills));
    }

    [Fact]
    public void A_held_button_holds_again_and_again_in_real_time()
    {
        _buttons.OnSetState += (_, state, _) => Story.Add($"{state}");
        for (var frame = 0; frame < 5; frame++)
        {
            _buttons.Press("Swing");
            Frames(1, 0.1f);
        }

        _buttons.Release("Swing");
        _buttons.Press("Swing");
        _buttons.Release("Swing");
        Assert.Equal("Press Hold Hold Release Press Tap Release", Told());
    }

    [Fact]
    public void The_hero_is_in_battle_while_an_enemy_is_after_somebody()
    {
        var enemy = NewUnit(default, UnitType.Enemy, new EnemyController());
        var observer = new PlayerBattleStateObserver();
        observer.Construct(Dummy.Of<IActiveEnemyProvider>(
            (nameof(IActiveEnemyProvider.ActiveEnemy),
                new ReactiveCollection<EnemyController> { enemy.Object.Require<EnemyController>() })));
        var player = NewUnit(parts: observer);

        enemy.State.Attributes.TryApply(UnitAttributesUtility.HasAgro);
        Frames(3, 0.1f);
        Assert.True(player.State.InBattle.Value);
        enemy.State.Attributes.TryRemove(UnitAttributesUtility.HasAgro);
        Frames(3, 0.1f);
        Assert.False(player.State.InBattle.Value);
    }

    private StubUnit NewPlayer(Vector2 cameraForward)
    {
        var controller = new PlayerController();
        controller.Construct(
            Dummy.Of<ICameraManager>((nameof(ICameraManager.PlayerCamera),
                Dummy.Of<IThirdPersonCamera>((nameof(IThirdPersonCamera.Forward), cameraForward)))),
            Dummy.Of<IInputManager>((nameof(IInputManager.States), _buttons), (nameof(IInputManager.Input), _stick)));
        var unit = NewUnit(parts: controller);
        Dummy.Set(unit.Movement, nameof(IUnitMovement.Settings),
            Dummy.Of<IUnitMovementSettings>((nameof(IUnitMovementSettings.Stats), new MovementStats())));
        return unit;
    }
}
