using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Defences;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Guidance.Tutorials;
using Skyline.Localization;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Messages;
using Skyline.Ui.Hud.Respawn;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Ui.Hud.Squad;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Hud;

public sealed class BattleHudScenarios
{
    private readonly GameDriver _game = new();

    private static InputSystem Input => Runtime.Current.Input;

    private static bool IsPaused => Runtime.Current.Clock.TimeScale == 0f;

    private static void Strike(IUnit unit, IUnit attacker)
    {
        var blow = new DamageObject { Data = new DamageData { Damage = 20f }, Reactions = new ReactionsDataPack() };
        blow.TemporaryData.Inflictor = attacker;
        unit.CombatManager.TakeHit(blow);
    }

    /// <summary>The least one, as a share of the screen's height.</summary>
    private static float Distance(IEnumerable<Vector2> places) => places
        .SelectMany((one, index) => places.Skip(index + 1).Select(other => Vector2.Distance(one, other)))
        .Min() / Runtime.Current.Ui.ScreenSize.Y;

    private static Vector2 ToScreen(Vector3 place) => Runtime.Current.Cameras.Output.WorldToScreen(place).AsVector2();

    [Theory]
    [InlineData(0.1, "Press Tap Release None")]
    [InlineData(0.4, "Press Hold Hold Release None")]
    public void Key_pad_and_click_give_the_same_button_states(double seconds, string expected)
    {
        var states = new List<ButtonState>();
        var scenario = _game.Begin("same button states").Do("listen", () => _game.Service<IInputManager>().States
            .GetActionState(SkillFamilies.Evade).OnSetState += (_, state, _) => states.Add(state));
        Check(scenario.Hold("Shift", isDown => Input.Set(Key.LeftShift, isDown), seconds));
        Check(scenario.Tap(PadButton.East, seconds));
        Check(HoldAlt(scenario).Click(() => Skill(SkillFamilies.Evade), seconds));
        scenario.Run();

        void Check(Scenario steps) => steps.Do("compare", () =>
        {
            Assert.Equal(expected, string.Join(' ', states));
            states.Clear();
        });
    }

    [Fact]
    public void The_pointer_is_free_while_Control_is_held_and_turns_the_camera()
    {
        var (start, forward) = (Vector3.Zero, Vector2.Zero);
        _game.Begin("free pointer")
            .Expect("the pointer is captured", () => Input.CapturesPointer)
            .Do("hold Control", () => Input.Set(Key.LeftControl, true))
            .Wait(0.1)
            .Do("note the start", () =>
            {
                start = _game.Position;
                forward = _game.Service<ICameraManager>().PlayerCamera.Forward;
            })
            .Hold("W", isDown => Input.Set(Key.W, isDown), 0.3)
            .Expect("keys don't move the hero", () => !Input.CapturesPointer && Vector3.Distance(start, _game.Position) < 0.05f)
            .Expect("there is no stick for fingers", static () => Shown<VirtualJoystick>().Length == 0)
            .Screenshot("hud-free")
            .Do("grab the camera area", () => Grab(new Vector2(600f, 400f)))
            .Wait(0.05)
            .Do("drag it", () => PointAt(new Vector2(900f, 400f)))
            .Wait(0.2)
            .Do("let go", () => Input.Set(MouseButton.Left, false))
            .Wait(0.1)
            .Expect("the camera turned", () => Vector2.Dot(forward, _game.Service<ICameraManager>().PlayerCamera.Forward) < 0.8f)
            .Click(() => Shown<RotationJoystick>()[0])
            .Expect("neither a drag nor a click captures", () => !Input.CapturesPointer)
            .Do("let go of Control", () => Input.Set(Key.LeftControl, false))
            .Wait(0.1)
            .Expect("it is captured again", () => Input.CapturesPointer)
            .Tap(PadButton.LeftStick, 0.3)
            .Expect("a short press of the stick does nothing", () => Input.CapturesPointer)
            .Do("run, with the stick tilted a little", static () => Input.LeftStick = Vector2.UnitY * 0.4f)
            .Tap(PadButton.LeftStick, 1.5)
            .Expect("nor does a long one in a run", () => Input.CapturesPointer)
            .Do("stop", static () => Input.LeftStick = Vector2.Zero)
            .Tap(PadButton.LeftStick, 1.5)
            .Expect("a long one frees the pointer, once", () => !Input.CapturesPointer)
            .Expect("the menu has the focus", static () => Shown<BattleScreenView>()[0].SkillsBtn.State == ControlState.Focused)
            .Screenshot("hud-free-gamepad")
            .Tap(PadButton.East)
            .Expect("the key that closes windows leads back, without a dodge", () => Input.CapturesPointer && _game.Skill == "")
            .Tap(PadButton.LeftStick, 1.5)
            .Click(() => Shown<RotationJoystick>()[0])
            .Expect("a click captures, and is no attack", () => Input.CapturesPointer && _game.Skill == "")
            .Run();

        static void Grab(Vector2 position)
        {
            PointAt(position);
            Input.Set(MouseButton.Left, true);
        }
    }

    [Theory]
    [InlineData(PadButton.South)]
    [InlineData(PadButton.East)]
    public void Closing_a_window_with_the_pad_does_not_reach_the_hero(PadButton button)
    {
        var presses = 0;
        _game.Begin("closing a window")
            .Do("count presses", () => _game.Service<IInputManager>().States.OnSetState += (_, _, _) => presses++)
            .Do("ask about a fallen hero", () =>
                _game.Service<IReviveCharacterRequest>().Build(new CharacterId("Quillon")).SetFirstOptionAction(null).Start(0f))
            .Until("the popup pauses the game", () => IsPaused && !Input.CapturesPointer)
            .Wait(0.8)
            .Tap(button, 0.3)
            .Expect("play goes on untouched", () => !IsPaused && Input.CapturesPointer && presses == 0)
            .Run();
    }

    [Fact]
    public void Escape_pauses_and_goes_on_and_leaves_the_pointer_captured() => HoldAlt(_game.Begin("pause")
        .Tap(Key.Escape)
        .Expect("the settings pause the game", () => IsPaused && !Input.CapturesPointer)
        .Wait(0.4)
        .Tap(Key.Escape)
        .Expect("play goes on", () => !IsPaused && Input.CapturesPointer))
        .Click(() => Shown<BattleScreenView>()[0].SettingsBtn)
        .Expect("the camera area spares the menu", () => IsPaused)
        .Run();

    [Fact]
    public void Heroes_are_switched_by_key_pad_and_card_and_bring_their_own_buttons() => HoldAlt(_game.Begin("switching heroes")
        .Expect("Velkar's buttons show", () => Buttons() == "Attack Evade Interaction Special Ultimate WebSwing WebZip")
        .Tap(Key.Two)
        .Expect("there is no second card", () => _game.HeroName == "Velkar")
        .Tap(Key.One)
        .Until("Quillon takes over", () => _game.HeroName == "Quillon" && Buttons() == "Attack Evade Jump Shoot Sprint Ultimate")
        .Wait(1)
        .Tap(Key.E)
        .Expect("the sprint's button recharges", () => Skill(SkillFamilies.Sprint).ViewModel.IsActiveCooldown.Value)
        .Screenshot("hud-cooldown")
        .Until("and is ready again", () => Skill(SkillFamilies.Sprint).ViewModel is { IsActive.Value: true, IsActiveCooldown.Value: false })
        .Tap(PadButton.DirectionRight)
        .Until("Velkar is back", () => _game.HeroName == "Velkar")
        .Wait(1)
        .Screenshot("hud-pad"))
        .Click(() => Shown<HeroSquadMemberView>().Single())
        .Until("the card calls Quillon", () => _game.HeroName == "Quillon")
        .Run();

    [Fact]
    public void Keys_that_are_pressed_in_the_same_frame_leave_one_hero_in_play() => _game.Begin("keys at once")
        .Do("a third hero joins", () => _game.Hire(new CharacterId("Ylvra")))
        .Wait(1)
        .Do("press two heroes' keys and the dodge", static () => GameDriver.Press(Key.One, Key.Two, Key.LeftShift))
        .Wait(0.1)
        .Do("let go", static () => Input.ReleaseAll())
        .Until("the last one plays", () => _game is { HeroName: "Ylvra", HasControl: true, Skill: "" })
        .Expect("the others wait", static () => Shown<HeroSquadMemberView>().Length == 2)
        .Run();

    [Fact]
    public void A_card_calls_its_hero_in_the_middle_of_a_swing() => HoldAlt(_game.Begin("card in a swing")
        .Do("swing", () =>
        {
            _game.Teleport(_game.Position + (Vector3.UnitY * 40f), _game.Hero.Body.Forward);
            GameDriver.Press(Key.W, Key.Space);
        })
        .Until("he swings", () => _game.Skill == "WebSwingingSkill"))
        .Click(() => Shown<HeroSquadMemberView>().Single())
        .Until("the card calls Quillon", () => _game.HeroName == "Quillon", 0.5)
        .Run();

    [Fact]
    public void A_death_asks_how_to_go_on_and_leaves_a_fallen_card() => _game.Begin("respawn")
        .Do("speak the longer language", () => _game.Service<LanguageController>().SetLanguage(SystemLanguage.Russian))
        .Do("the hero dies", () => Kill(_game.Hero))
        .Until("the popup pauses the game", () => IsPaused && Shown<RespawnView>().Length == 1)
        .Wait(0.8)
        .Screenshot("hud-respawn")
        .Do("its answers fit", static () => AssertTextsFit(Shown<RespawnView>()[0]))
        .Tap(Key.P)
        .Tap(Key.Escape)
        .Expect("covered buttons have no keys", () => IsPaused && Shown<RespawnView>().Length == 1 && !Input.CapturesPointer)
        .Tap(Key.Enter)
        .Until("Quillon takes over", () => _game.HeroName == "Quillon" && !IsPaused && Input.CapturesPointer)
        .Expect("Velkar's card is dead", () => Shown<HeroSquadMemberView>().Single().ViewModel.State.Value == HeroSquadMemberState.Dead)
        .Wait(1)
        .Screenshot("hud-fallen")
        .Tap(Key.One)
        .Until("his key opens the popup", () => IsPaused)
        .Wait(0.8)
        .Tap(Key.Escape)
        .Expect("which only closes", () => !IsPaused && Input.CapturesPointer && _game.HeroName == "Quillon")
        .Run();

    [Fact]
    public void Beside_a_fallen_hero_the_next_one_is_one_key_away() => _game.Begin("hand over")
        .Do("a third hero joins", () => _game.Hire(new("Gromdar")))
        .Do("the first dies", () => Kill(_game.Hero))
        .Wait(0.2)
        .Tap(Key.One)
        .Always("the second plays on, and nothing opens over him", 4, () => _game.HeroName == "Quillon" && !IsPaused)
        .Do("he dies, too", () => Kill(_game.Hero))
        .Wait(0.5)
        .Tap(Key.One)
        .Expect("the first one's key doesn't ask about him now", () => _game.HeroName == "Quillon" && !IsPaused)
        .Until("the popup opens all the same", () => IsPaused && Shown<RespawnView>().Length == 1)
        .Wait(0.8)
        .Tap(Key.Enter)
        .Until("the third takes over", () => _game.HeroName == "Gromdar" && !IsPaused)
        .Run();

    [Fact]
    public void A_skill_button_is_small_in_play_and_again_after_it_was_pointed_at()
    {
        var (small, large) = (0f, 0f);
        _game.Begin("size of the buttons")
            .Wait(12)
            .Do("measure it", () => small = Width())
            .Do("free the pointer", static () => Input.Set(Key.LeftControl, true))
            .Wait(0.3)
            .Do("point at it", static () => PointAt(Skill(SkillFamilies.Attack)))
            .Wait(0.3)
            .Do("measure it again", () => large = Width())
            .Do("play on", static () => Input.Set(Key.LeftControl, false))
            .Wait(0.3)
            .Do("compare", () => Assert.Equal((0.7f, 1f), (MathF.Round(small / large, 1), MathF.Round(Width() / small, 2))))
            .Run();

        static float Width()
        {
            var element = Skill(SkillFamilies.Attack).Object.Require<Element>();
            return element.ToScreen(element.Rect.Max).X - element.ToScreen(element.Rect.Min).X;
        }
    }

    [Fact]
    public void The_menu_shows_through_on_the_way_but_not_at_rest_or_while_a_lesson_points_at_it()
    {
        var menu = static () => Shown<BattleScreenView>()[0].SkillsBtn;
        var lesson = () => menu().Object.Require<TutorialTargetObjectView>();
        _game.Begin("menu on the way")
            .Do("run", static () => Input.Set(Key.W, true))
            .Wait(1)
            .Expect("it shows through", () => menu().Element.Opacity < 0.5f)
            .Do("a lesson points at it", () => lesson().PlayAnimation())
            .Wait(0.5)
            .Expect("it is whole", () => menu().Element.Opacity == 1f)
            .Do("the lesson is over", () => lesson().StopAnimation())
            .Wait(0.5)
            .Expect("it shows through again", () => menu().Element.Opacity < 0.5f)
            .Do("stop", static () => Input.Set(Key.W, false))
            .Until("it is whole at rest", () => menu().Element.Opacity == 1f, within: 2)
            .Run();
    }

    [Fact]
    public void Whoever_attacks_from_wherever_shows_his_warning_clear_of_the_hero_the_edges_and_the_HUD()
    {
        Vector3[] places =
        [
            new(2.2f, 0f, -1.8f), new(1.2f, 0f, -2.6f), new(-1.6f, 0f, -2.2f), new(-0.4f, 0f, 2f), new(3.4f, 0f, 0f), new(5.6f, 0f, 3f),
            new(0.5f, 0f, -9f), new(1.5f, 0f, -9f), new(-14f, 0f, -4f), new(-14f, 0f, -5f),
        ];
        IUnit[] gang = [];
        _game.Begin("warnings")
            .Do("a gang surrounds the hero", () =>
            {
                var hero = _game.Hero.Body.Transform!;
                gang = [.. places.Select(place => _game.SpawnEnemy(ThugDefinition.Red, hero.ToWorld(place), hero.Forward))];
            })
            .Wait(0.5)
            .Do("all attack", () => Array.ForEach(gang, static enemy => enemy.State.SetThreat(1f)))
            .Wait(0.05)
            .Screenshot("hud-warnings")
            .Do("look at their signs", () => Assert.All(gang, enemy =>
            {
                var camera = Runtime.Current.Cameras.Output;
                var seen = camera.WorldToViewport(Sign(enemy).Sprite.Object.Position);
                Assert.True(seen is { X: > 0f and < 1f, Y: < 0.93f, Z: > 3f } && seen.Y > (seen.X > 0.8f ? 0.25f : 0.05f), $"{seen}");
                Assert.False(seen is { X: > 0.86f, Y: > 0.57f }, $"{seen} lies under the counter of hits");
                var fromHero = seen - camera.WorldToViewport(_game.Hero.Animator.GetBone(HumanBone.Chest)!.Position);
                Assert.False(fromHero is { X: > -0.04f and < 0.04f, Y: > -0.1f and < 0.1f }, $"{seen} lies on the hero");
            }))
            .Do("compare those of attackers out of the picture", () =>
            {
                var camera = Runtime.Current.Cameras.Output;
                Vector2[] signs =
                [
                    .. gang.Where(enemy => !camera.Shows(enemy.Animator.GetBone(HumanBone.Head)!.Position))
                        .Select(static enemy => ToScreen(Sign(enemy).Sprite.Object.Position)),
                ];
                Assert.True(signs.Length >= 4);
                Assert.True(Distance(signs) > 0.09f);
            })
            .Run();
    }

    [Fact]
    public void The_warning_stands_over_the_hero_if_the_settings_say_so()
    {
        IUnit enemy = null!;
        _game.Begin("warning over the hero")
            .Do("set it", () => _game.Service<IConfigProviderService>().Get<GameConfig>()!.GameFeatures.ShowDangerOnEnemies = false)
            .Do("somebody comes to fight", () =>
            {
                _game.Teleport(_game.Position, _game.Hero.Body.Forward);
                enemy = _game.SpawnGang(_game.Position + _game.Hero.Body.Forward * 5f, ThugDefinition.Red)[0];
            })
            .Until("he is about to strike", () => Sign(_game.Hero).Sprite.Tint.A > 0.9f, within: 20)
            .Wait(0.1)
            .Screenshot("hud-warning-over-hero")
            .Expect("his own sign isn't shown", () => Sign(enemy).Sprite.Tint.A == 0f)
            .Run();
    }

    [Fact]
    public void The_warning_of_an_attacker_who_leaves_the_picture_slides_to_its_edge()
    {
        var (aside, sign, isShown, crossings) = (3f, Vector2.Zero, true, 0);
        IUnit enemy = null!;
        _game.Begin("leaving the picture")
            .Do("somebody attacks", () =>
            {
                enemy = _game.SpawnEnemy(ThugDefinition.Red, _game.Hero.Body.Transform!.ToWorld(new Vector3(aside, 0f, 4f)), -Maths.Forward);
                enemy.State.SetThreat(0.8f);
            })
            .Wait(0.5)
            .Always("he walks out and back, and his sign never leaps", 4, () =>
            {
                var (place, isIn) = (Place(), Runtime.Current.Cameras.Output.Shows(enemy.Animator.GetBone(HumanBone.Head)!.Position));
                var step = sign == Vector2.Zero ? 0f : Vector2.Distance(place, sign) / Runtime.Current.Ui.ScreenSize.Y;
                (sign, isShown, crossings) = (place, isIn, crossings + (isIn == isShown ? 0 : 1));
                aside += (_game.Seconds % 4 < 2 ? 4f : -4f) * Scenario.FrameTime;
                enemy.Body.Transform!.Position = _game.Hero.Body.Transform!.ToWorld(new Vector3(aside, 0f, 4f));
                return step < 0.06f;
            })
            .Expect("he has crossed the edge", () => crossings >= 2)
            .Run();

        Vector2 Place() => ToScreen(Sign(enemy).Sprite.Object.Position);
    }

    [Fact]
    public void With_a_full_squad_and_attackers_on_all_sides_every_warning_and_every_marker_can_be_read()
    {
        IUnit[] gang = [];
        _game.Begin("full squad")
            .Do("the squad fills up", () => Array.ForEach(["Valdric", "Ylvra", "Tolvark", "Gromdar"], hero => _game.Hire(new(hero))))
            .Wait(1)
            .Do("enemies whom the hero senses come from all sides, and a goal lies behind", () =>
            {
                var (hero, signals) = (_game.Hero.Body.Transform!, _game.Service<SignalBus>());
                for (var i = 0; i < 8; i++)
                {
                    var way = Vector3.Transform(hero.Forward, Maths.Euler(0f, i * 45f + 20f, 0f));
                    var enemy = _game.SpawnEnemy(ThugDefinition.Red, _game.Position + way * 7f, -way);
                    gang = [.. gang, enemy];
                    signals.Fire(new ShowAlertSignal($"{i}", enemy.Animator.GetBone(HumanBone.Head)!, enemy));
                }

                var goal = Runtime.Current.Scenes.Add(new SceneObject("Goal") { Position = hero.ToWorld(new Vector3(-60f, 0f, -20f)) });
                signals.Fire(new ShowInteractableObjectHighlightSignal(goal, "goal", IndicatorType.ReachPoint));
            })
            .Wait(0.5)
            .Do("all attack", () => Array.ForEach(gang, static enemy => enemy.State.SetThreat(0.9f)))
            .Wait(0.7)
            .Screenshot("hud-full-squad")
            .Do("compare", () =>
            {
                Rect[] cards = [.. Shown<HeroSquadMemberView>().Select(static card => card.Object.Require<Element>())
                    .Select(static card => Rect.Between(card.ToScreen(card.Rect.Min), card.ToScreen(card.Rect.Max)))];
                var markers = Shown<IndicatorView>().Select(static view => view.IconImage).ToArray();
                Assert.Equal((5, 9), (cards.Length, markers.Length));
                Assert.All(markers, static marker => Assert.True(marker.Element.Opacity >= 0.5f));
                Rect[] signs =
                [
                    .. gang.Select(static enemy => Sign(enemy).Sprite.Object.Position)
                        .Select(static place => Around(ToScreen(place), 0.07f)),
                    .. markers.Select(static marker => Around(CenterOf(marker), 0.05f)),
                ];
                Assert.All(signs.Index(), one => Assert.DoesNotContain([.. cards, .. signs[(one.Index + 1)..]], one.Item.Overlaps));
            })
            .Run();

        // The size is a share of the screen's height.
        static Rect Around(Vector2 middle, float size) => Rect.Around(middle, new Vector2(size * Runtime.Current.Ui.ScreenSize.Y));
    }

    [Fact]
    public void In_a_scuffle_warnings_bars_and_numbers_lie_neither_on_each_other_nor_on_the_fighters()
    {
        IUnit[] thugs = [];
        _game.Begin("scuffle")
            .Do("two thugs stand close together", () => thugs = [Spawn(-0.2f, 2.2f), Spawn(0.2f, 2.5f)])
            .Wait(0.5)
            .Do("both attack", () => Array.ForEach(thugs, static thug => thug.State.SetThreat(0.9f)))
            .Wait(0.5)
            .Screenshot("hud-scuffle")
            .Do("compare their warnings and bars", () =>
            {
                var signs = thugs.Select(static thug => Sign(thug).Sprite.Object);
                Assert.True(Distance(signs.Select(static sign => ToScreen(sign.Position))) > 0.07f);
                Assert.True(Distance(Shown<HealthBarView>().Where(IsSeen).Select(static bar => CenterOf(bar.HealthView))) > 0.015f);
            })
            .Do("the hero strikes both, and is struck", () =>
            {
                Array.ForEach(thugs, thug => Strike(thug, _game.Hero));
                Strike(_game.Hero, thugs[0]);
            })
            .Wait(0.2)
            .Screenshot("hud-scuffle-numbers")
            .Do("compare the numbers", () =>
            {
                var numbers = Shown<CombatMessageView>().Select(static message => CenterOf(message.Label)).ToArray();
                Assert.Equal(3, numbers.Length);
                Assert.All(numbers, number => Assert.All([.. thugs, _game.Hero], unit =>
                    Assert.True(Distance([number, ToScreen(unit.Animator.GetBone(HumanBone.Chest)!.Position)]) > 0.06f)));
                Assert.True(Distance(numbers) > 0.03f);
            })
            .Run();

        IUnit Spawn(float aside, float ahead)
        {
            var hero = _game.Hero.Body.Transform!;
            return _game.SpawnEnemy(ThugDefinition.Red, hero.ToWorld(new Vector3(aside, 0f, ahead)), -hero.Forward, fights: false);
        }

        static bool IsSeen(HealthBarView bar) => bar.HealthView.Object.Require<Element>().Opacity > 0.5f;
    }

    [Fact]
    public void A_number_stands_by_whoever_was_hit_and_one_of_an_ally_is_a_loss()
    {
        IUnit thug = null!, ally = null!;
        _game.Begin("whose number")
            .Do("an ally stands beside a thug", () =>
            {
                var hero = _game.Hero.Body.Transform!;
                thug = _game.SpawnEnemy(ThugDefinition.Red, hero.ToWorld(new Vector3(-0.5f, 0f, 4f)), -hero.Forward, fights: false);
                ally = _game.Service<IUnitFactory>().SpawnPlayerCompanion(
                    _game.Service<IUnitsDatabase>().Get(Defence.Ylvra), hero.ToWorld(new Vector3(0.5f, 0f, 4f)), hero.Rotation);
                ally.State.InitHealthLimit(100);
                ally.IsActive = true;
                _game.Service<IBotTargetsStorage>().Add(ally);
            })
            .Wait(0.5)
            .Do("both are struck", () =>
            {
                Strike(thug, _game.Hero);
                Strike(ally, thug);
            })
            .Wait(0.2)
            .Screenshot("hud-whose-number")
            .Do("compare", () =>
            {
                Assert.Equal(thug, FindNearest("20"));
                Assert.Equal(ally, FindNearest("−20"));
            })
            .Run();

        IUnit FindNearest(string text)
        {
            var number = CenterOf(Assert.Single(Shown<CombatMessageView>(), message => message.Label.Text == text).Label);
            return new[] { thug, ally }.MinBy(unit => Vector2.Distance(number, ToScreen(unit.Animator.GetBone(HumanBone.Head)!.Position)))!;
        }
    }

    [Fact]
    public void The_enemy_to_be_attacked_next_is_outlined_and_a_beaten_one_loses_his_bar()
    {
        IUnit near = null!, far = null!;
        _game.Begin("outline")
            .Do("two enemies stand ahead", () =>
            {
                near = Spawn(4f);
                far = Spawn(9f);
            })
            .Until("the nearer one is outlined", () => IsOutlined(near) && !IsOutlined(far), within: 1)
            .Screenshot("hud-outline")
            .Until("both have their bars", static () => Shown<HealthBarView>().Count(IsSeen) == 2, within: 1)
            .Do("it dies", () => Kill(near))
            .Until("the outline moves on", () => !IsOutlined(near) && IsOutlined(far), within: 1)
            .Until("its bar has faded", static () => Shown<HealthBarView>().Count(IsSeen) == 1, within: 1.5)
            .Run();

        IUnit Spawn(float distance) =>
            _game.SpawnEnemy(ThugDefinition.Red, _game.Position + _game.Hero.Body.Forward * distance, -_game.Hero.Body.Forward);

        static bool IsSeen(HealthBarView bar) => bar.HealthView.Object.GetInParents<ElementGroup>()!.Opacity > 0f;

        static bool IsOutlined(IUnit unit) => unit.Body.Transform!.GetInChildren<Highlight>()!.IsOutlined;
    }

    private static Scenario HoldAlt(Scenario scenario) => scenario.Do("hold Alt", () => Input.Set(Key.LeftAlt, true)).Wait(0.1);

    private static DangerIndicator.DangerSprite Sign(IUnit unit) => unit.Body.Transform!.GetInChildren<DangerIndicator>()!.Icons[0];

    private static void Kill(IUnit unit) =>
        unit.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 5000f }, Reactions = new ReactionsDataPack() });

    private static string Buttons() => string.Join(' ', Shown<SkillInputView>().Select(static view => view.Action).Order());
}
