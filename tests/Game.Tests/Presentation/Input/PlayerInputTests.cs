using System.Numerics;
using Skyline.Configuration;
using Skyline.Content.Controls;
using Skyline.Engine.Input;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.Props;
using Skyline.Units.States;

namespace Skyline.Tests.Presentation.Input;

public sealed class PlayerInputTests : GameTest
{
    private readonly PlayerInputActivator _activator = new();
    private readonly InputPopupViewModel _popup = new();
    private readonly InputFocus _focus;
    private readonly KeyboardInputManager _manager;

    public PlayerInputTests()
    {
        var settings = Dummy.Of<IConfigProviderService>((nameof(IConfigProviderService.Get), DefaultBindings.Create()));
        _focus = new InputFocus(Game, settings);
        _focus.SetBattleScreenShown(true);
        _manager = new KeyboardInputManager(
            _activator, Dummy.Of<IWindowModelsFactory>((nameof(IWindowModelsFactory.Build), _popup)), settings, _focus);
        _manager.Initialize();
        _manager.States.OnSetState += (action, state, duration) =>
        {
            if (action == SkillFamilies.Evade)
            {
                Story.Add($"{state}@{duration:0.00}");
            }
        };
    }

    [Theory]
    [InlineData(18, "Press@0.00 Tap@0.30 Release@0.30 None@0.32")]
    [InlineData(42, "Press@0.00 Hold@0.32 Hold@0.33 Hold@0.50 Hold@0.67 Release@0.70 None@0.72")]
    public void A_button_is_tapped_or_held(int frames, string told)
    {
        Game.Input.Set(Key.LeftShift, true);
        Tick(frames);
        Game.Input.Set(Key.LeftShift, false);
        Tick(3);
        Assert.Equal(told, Told());
    }

    [Fact]
    public void A_press_between_two_frames_counts_and_ends()
    {
        Game.Input.Set(Key.LeftShift, true);
        Game.Input.Set(Key.LeftShift, false);
        Tick(4);
        Assert.Equal("Press@0.00 Tap@0.02 Release@0.02 None@0.03", Told());
    }

    [Fact]
    public void An_action_is_held_as_long_as_one_of_its_buttons_is()
    {
        Game.Input.Set(Key.LeftShift, true);
        Game.Input.Set(PadButton.East, true);
        Tick(3);
        Game.Input.Set(PadButton.East, false);
        Tick(3);
        Assert.Equal("Press@0.00", Told());
    }

    [Fact]
    public void The_stick_comes_from_keys_and_a_gamepad_overrides_them()
    {
        Game.Input.Set(Key.W, true);
        Game.Input.Set(Key.Right, true);
        Tick(1);
        Assert.Equal(new Vector2(1f, 1f), _manager.Input.Value);
        Game.Input.Set(Key.A, true);
        Tick(1);
        Assert.Equal(new Vector2(-1f, 1f), _manager.Input.Value);

        Game.Input.LeftStick = new Vector2(0f, -0.4f);
        Tick(1);
        Assert.Equal(new Vector2(0f, -0.4f), _manager.Input.Value);

        Game.Input.ReleaseAll();
        Tick(1);
        Assert.Equal(Vector2.Zero, _manager.Input.Value);
    }

    [Fact]
    public void The_mouse_strikes_only_while_it_belongs_to_the_game()
    {
        foreach (var isCaptured in new[] { false, true })
        {
            _focus.SetCaptured(isCaptured);
            Game.Input.Set(MouseButton.Left, true);
            Tick(1);
            Assert.Equal(isCaptured ? ButtonState.Press : ButtonState.None, _manager.States.GetActionState(SkillFamilies.Attack).State);
            Game.Input.Set(MouseButton.Left, false);
            Tick(1);
        }
    }

    [Fact]
    public void A_key_held_while_a_window_closes_counts_only_after_its_release_but_a_direction_carries_over()
    {
        _focus.AddModal(this);
        Game.Input.Set(PadButton.East, true);
        Game.Input.Set(Key.W, true);
        Tick(2);
        Assert.Equal(Vector2.Zero, _manager.Input.Value);

        _focus.RemoveModal(this);
        Tick(2);
        Game.Input.Set(PadButton.East, false);
        Tick(2);
        Assert.Equal(("", Vector2.UnitY), (Told(), _manager.Input.Value));

        Game.Input.Set(PadButton.East, true);
        Tick(1);
        Assert.Equal("Press@0.00", Told());
    }

    [Fact]
    public void Disabled_or_invisible_controls_silence_their_keys()
    {
        Game.Input.Set(Key.LeftShift, true);
        Game.Input.Set(Key.W, true);
        (Action Change, bool Evades, bool Moves)[] steps =
        [
            (_popup.SetAllButtonsDisabled.Execute, false, false),
            (() => _popup.SetButtonsEnabled.Execute([SkillFamilies.Attack]), false, false),
            (() => _popup.SetButtonsEnabled.Execute([SkillFamilies.Evade]), true, false),
            (_popup.SetAllButtonsDisabled.Execute, false, false),
            (_popup.SetAllButtonsEnabled.Execute, true, true),
            (_popup.MakeInvisible.Execute, false, false),
            (_popup.MakeVisible.Execute, true, true),
        ];
        foreach (var (change, evades, moves) in steps)
        {
            change();
            Tick(2);
            var isHeld = _manager.States.GetActionState(SkillFamilies.Evade).State != ButtonState.None;
            Assert.Equal((evades, moves), (isHeld, _manager.Input.Value != Vector2.Zero));
        }
    }

    [Fact]
    public void Switched_off_input_lets_go_of_everything()
    {
        Game.Input.Set(Key.LeftShift, true);
        Tick(1);
        _activator.IsActivePlayerInput = false;
        Assert.Equal("Press@0.00 Tap@0.00 Release@0.00 None@0.00", Told());

        _manager.Press(SkillFamilies.Evade);
        Tick(2);
        Assert.Equal("", Told());
    }

    [Fact]
    public void The_hero_wants_to_go_where_the_stick_points_on_the_screen()
    {
        var camera = Dummy.Of<IThirdPersonCamera>((nameof(IThirdPersonCamera.Forward), Vector2.UnitX));
        var thing = new Engine.Scenes.SceneObject("Hero");
        var body = Dummy.Of<IUnitBody>((nameof(IUnitBody.Forward), Vector3.UnitZ), (nameof(IUnitBody.Transform), thing));
        var unit = thing.Add(new StubUnit { Body = body, Shadow = new SimpleBlobShadow() });
        var input = thing.Add<PlayerInput>();
        input.Construct(Dummy.Of<ICameraManager>((nameof(ICameraManager.PlayerCamera), camera)), _manager);
        Game.Scenes.Add(thing);
        Tick(1);
        Assert.Equal((Vector3.UnitZ, Vector3.Zero), (input.Direction, input.ReactiveDirection.Value));

        Game.Input.LeftStick = new Vector2(0f, 0.5f);
        Tick(2);
        Assert.Equal(Vector3.UnitX, input.Direction);

        Dummy.Set(camera, nameof(IThirdPersonCamera.Forward), Vector2.UnitY);
        unit.State.DisableMovementInput = true;
        Tick(1);
        Assert.Equal(Vector3.UnitX, input.Direction);
        unit.State.DisableMovementInput = false;
        Tick(1);
        Assert.Equal(Vector3.UnitZ, input.Direction);
    }

    [Theory]
    [InlineData(true, false, 0f)]
    [InlineData(false, true, 0.7f)]
    public void A_unit_is_handed_over_as_a_whole(bool isEnabled, bool isInAir, float pace)
    {
        var thing = new Engine.Scenes.SceneObject("Enemy");
        var unit = thing.Add(new StubUnit
        {
            Team = UnitType.Enemy, Shadow = new SimpleBlobShadow(), Body = Dummy.Of<IUnitBody>((nameof(IUnitBody.Transform), thing)),
        });
        Dummy.Set(unit.State, nameof(IUnitState.Attributes), Dummy.Of<IUnitAttributesState>(
            (nameof(IUnitAttributesState.Has), (Func<UnitAttribute, bool>)(_ => isInAir))));
        unit.Animator.MovementSpeed = 0.7f;
        thing.Add<EnemyInput>().EnableInput(isEnabled);

        Assert.Equal((isEnabled, !isEnabled, !isEnabled), (unit.IsActive, unit.State.DisableMovementInput, unit.State.DisableSkillInput));
        Assert.Equal(isEnabled ? thing : null, unit.Shadow.FollowBone);
        Assert.Equal(pace, unit.Animator.MovementSpeed);
        Assert.Equal("InterruptAll()", Dummy.Calls(unit.CombatManager));
    }

    private void Tick(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            Game.Frame(FrameTime);
            _manager.LateTick();
        }
    }
}
