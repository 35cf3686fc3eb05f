using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.City.LootBoxes;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Metagame.Core.Info;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Messages;
using Skyline.Ui.Hud.Missions;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Ui.Hud.Squad;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.World.Cars;
using Skyline.World.Roads;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Hud;

public sealed class MarkerScenarios
{
    private readonly GameDriver _game = new();

    private SignalBus Signals => _game.Service<SignalBus>();

    private static IEnumerable<Rect> Plates() => Shown<HeroSquadMemberView>().Cast<Component>()
        .Concat(Shown<PlayerHealthBarView>())
        .Concat(Shown<KeyCap>().Where(static key =>
            key.Object.GetInParents<BattleScreenView>() is not null || key.Object.GetInParents<SkillInputView>() is not null))
        .Concat(Shown<DialoguePopupView>().Select(static view => view.Panel))
        .Select(static part => part.Object.Require<Element>())
        .Select(static part => Rect.Between(part.ToScreen(part.Rect.Min), part.ToScreen(part.Rect.Max)));

    private static IEnumerable<Rect> Marks() => Shown<IndicatorView>()
        .SelectMany(static view => new Graphic[] { view.IconImage, view.DistanceLabel })
        .Select(CenterOf)
        .Select(static middle => Rect.Between(middle - new Vector2(20f, 8f), middle + new Vector2(20f, 8f)))
        .Concat(Shown<IndicatorView>().Where(static view => view.DirectionArrow.IsActive).SelectMany(WingsOf));

    /// <summary>Both ends of the arrow's breadth.</summary>
    private static IEnumerable<Rect> WingsOf(IndicatorView view)
    {
        var arrow = view.ArrowImage.Element;
        return new[] { 0.06f, 0.94f }.Select(x => Rect.Around(arrow.ToScreen(arrow.Rect.Min + arrow.Size * new Vector2(x, 0.55f)), Vector2.Zero));
    }

    [Fact]
    public void A_fight_shows_bars_numbers_and_the_combo_and_leaves_none_behind()
    {
        IUnit[] enemies = [];
        var scenario = _game.Begin("bars and numbers")
            .Do("three thugs stand around", () => enemies = [.. new[] { 0f, 1.8f, -2.2f }.Select(SpawnThug)])
            .Do("one has a shield", () => enemies[1].State.SetAbsorbHealth(150f))
            .Wait(1)
            .Expect("each has a bar, and so has the hero", () => Shown<HealthBarView>().Length == 4);
        for (var i = 0; i < 3; i++)
        {
            scenario.Hold("attack", isDown => Runtime.Current.Input.Set(MouseButton.Left, isDown)).Wait(0.2);
        }

        Stage.Play(scenario
            .Until("a number flies", () => Shown<CombatMessageView>().Any(static label => char.IsDigit(label.Label.Text[0])), within: 1)
            .Wait(0.15)
            .Screenshot("markers-fight")
            .Expect("hits are counted", () => Shown<ComboMeterView>()[0].HitCountText.Text != "")
            .Expect("a bar has shrunk", () => Shown<HealthBarView>().Any(static bar => bar.HealthView.HealthFill < 1f))
            .Do("the hero is nearly beaten", () => _game.Hero.Health.Subtract((int)(_game.Hero.Health.CurrentHp * 0.85f)))
            .Wait(0.15)
            .Screenshot("markers-danger")
            .Expect("the screen warns", () => Shown<HealthBarSetPopupView>()[0].DangerousEffect.BlinkBG.Color.A > 0.3f)
            .Do("he recovers, and they go", () =>
            {
                _game.Hero.Health.Restore();
                Array.ForEach(enemies, static enemy => enemy.Body.Destroy());
            })
            .Wait(6)
            .Expect("only the hero's bar is left", () => Shown<HealthBarView>().Length == 1 && Shown<CombatMessageView>().Length == 0)
            .Expect("the warning is over", () => !Shown<HealthBarSetPopupView>()[0].DangerousEffect.BlinkBG.IsEnabled));
    }

    [Fact]
    public void Markers_are_unique_by_id_and_alerts_end_with_their_lifetime_or_their_unit()
    {
        IUnit enemy = null!;
        Stage.Play(_game.Begin("markers")
            .Do("mark places all around", () =>
            {
                enemy = SpawnThug(2f);
                Mark("goal", -60f, IndicatorType.ReachPoint);
                Mark("goal", 10f, IndicatorType.Fight);
                Mark("left", -80f, IndicatorType.SideMission);
                Mark("behind", 150f, IndicatorType.BossFight);
                Mark("unknown", 0f, IndicatorType.None);
                Signals.Fire(new ShowAlertSignal("enemy", enemy.Animator.GetBone(HumanBone.Head)!, enemy));
                Signals.Fire(new ShowAlertSignal("box", Beacon(70f), null));
            })
            .Wait(1)
            .Screenshot("markers")
            .Expect("all known types show once", () => Ids() == "behind box enemy goal left")
            .Expect("none covers another", static () =>
            {
                Vector2[] places =
                [
                    .. Shown<IndicatorView>().SelectMany(static view => new Graphic[] { view.IconImage, view.DistanceLabel })
                        .Where(static part => part.IsEnabled).Select(CenterOf),
                ];
                return places.Index().All(one => places.Skip(one.Index + 1).All(other => Vector2.Distance(one.Item, other) > 40f));
            })
            .Tap(Key.P)
            .Wait(0.3)
            .Do("choose another language", () => _game.Service<LanguageController>().SetLanguage(SystemLanguage.Russian))
            .Tap(Key.Escape)
            .Wait(0.5)
            .Expect("the distances follow", () => Shown<IndicatorView>().All(static view => view.DistanceLabel.Text.EndsWith('м')))
            .Do("the enemy dies", () => Kill(enemy))
            .Expect("its alert ends", () => Ids() == "behind box goal left")
            .Until("the other alert expires", () => Ids() == "behind goal left", within: HeroSensors.MarkedTime + 1f)
            .Do("hide one", () => Signals.Fire(new HideInteractableObjectHighlightSignal("left")))
            .Expect("it is gone", () => Ids() == "behind goal")
            .Do("clear all", () => Signals.Fire(new ClearMissionIndicatorsSignal()))
            .Expect("none is left", () => Ids() == ""));

        static void Kill(IUnit unit)
        {
            unit.State.Attributes.TryApply(UnitAttributesUtility.Dying);
            unit.DeathHandler.Death();
        }

        static string Ids() => string.Join(' ', Shown<IndicatorView>().Select(static view => view.ViewModel.Id.Value).Order());

        void Mark(string id, float degrees, IndicatorType type) =>
            Signals.Fire(new ShowInteractableObjectHighlightSignal(Beacon(degrees), id, type));
    }

    [Fact]
    public void The_marker_of_a_place_ahead_leaves_the_hero_free_and_stays_in_the_picture_however_high_it_is()
    {
        var scenario = _game.Begin("high places");
        for (var height = 0f; height < 50f; height += 5f)
        {
            var place = new Vector3(0f, height, 0f);
            scenario
                .Do($"mark a place {height} m up", () =>
                {
                    var beacon = Beacon(0f);
                    beacon.Position += place;
                    Signals.Fire(new ShowInteractableObjectHighlightSignal(beacon, "goal", IndicatorType.ReachPoint));
                })
                .Wait(0.5)
                .Expect("even its distance is seen", static () =>
                    CenterOf(Shown<IndicatorView>()[0].DistanceLabel).Y < Runtime.Current.Ui.ScreenSize.Y)
                .Expect("so is his head", () => Vector2.Distance(CenterOf(Shown<IndicatorView>()[0].IconImage), HeadOnScreen()) > 70f);
        }

        scenario.Run();
    }

    [Fact]
    public void A_marker_leaves_the_squad_the_menu_the_skills_and_the_radio_free_wherever_its_place_is()
    {
        var text = new LocalizedFrase { DefaultStr = "Hello" };
        SceneObject beacon = null!;
        var scenario = _game.Begin("markers and the HUD")
            .Do("mark a place while somebody speaks over the radio", () =>
            {
                Signals.Fire(new WalkieTalkieMessageSignal(text, text, Duration: 100f));
                Signals.Fire(new ShowInteractableObjectHighlightSignal(beacon = Beacon(0f), "goal", IndicatorType.SideMission));
            });
        foreach (var spot in from x in Enumerable.Range(0, 16) from y in new[] { 0.04f, 0.1f, 0.75f, 0.85f } select new Vector2((x + 0.5f) / 16f, y))
        {
            scenario
                .Do($"it is seen at {spot}", () =>
                {
                    var camera = Runtime.Current.Cameras.Output;
                    beacon.Position = camera.ScreenToWorld(spot * camera.Size, 60f);
                })
                .Wait(0.5)
                .Do("compare", () => Assert.DoesNotContain(Plates(), plate => Marks().Any(plate.Overlaps)));
        }

        scenario.Play();
    }

    [Fact]
    public void While_the_view_turns_fast_markers_slide_to_the_edge_and_leave_the_HUD_free()
    {
        var (seen, crossings) = (new Dictionary<IndicatorView, (Vector2 Place, bool IsOutside)>(), 0);
        _game.Begin("a fast turn")
            .Do("mark places all around", () =>
            {
                foreach (var (degrees, height) in new[] { (10f, 0f), (75f, 12f), (130f, 0f), (-60f, 30f), (-110f, 0f) })
                {
                    var beacon = Beacon(degrees);
                    beacon.Position += Maths.Up * height;
                    Signals.Fire(new ShowInteractableObjectHighlightSignal(beacon, $"{degrees}", IndicatorType.SideMission));
                }
            })
            .Wait(1)
            .Always("none leaps or lies on the HUD", 6, () =>
            {
                Runtime.Current.Input.MovePointer(Runtime.Current.Input.Pointer, new Vector2(_game.Seconds % 3 < 1.5 ? 27f : -41f, 0f));
                foreach (var view in Shown<IndicatorView>())
                {
                    var (now, isKnown) = ((CenterOf(view.IconImage), view.DirectionArrow.IsActive), seen.TryGetValue(view, out var before));
                    seen[view] = now;
                    if (isKnown && before.IsOutside != now.IsActive)
                    {
                        crossings++;
                        if (Vector2.Distance(before.Place, now.Item1) > 0.14f * Runtime.Current.Ui.ScreenSize.Y)
                        {
                            return false;
                        }
                    }
                }

                return !Plates().Any(static plate => Marks().Any(plate.Overlaps));
            })
            .Expect("some have left the picture and come back", () => crossings > 10)
            .Run();
    }

    [Fact]
    public void However_many_markers_lead_the_same_way_each_can_be_read_at_the_edge_of_the_picture()
    {
        Stage.Play(_game.Begin("a gang behind")
            .Do("mark places", () =>
            {
                foreach (var degrees in new[] { 100f, 110f, 120f, -90f })
                {
                    Signals.Fire(new ShowInteractableObjectHighlightSignal(Beacon(degrees), $"{degrees}", IndicatorType.Encounter));
                }

                Signals.Fire(new ShowInteractableObjectHighlightSignal(Beacon(110f), "goal", IndicatorType.ReachPoint));
            })
            .Wait(1)
            .Screenshot("markers-gang")
            .Do("measure them", static () =>
            {
                var (icons, screen) = (Shown<IndicatorView>().Select(static view => view.IconImage), Runtime.Current.Ui.ScreenSize);
                var seen = icons.Where(static icon => icon.Element.Opacity == 1f).Select(CenterOf).ToArray();
                Assert.Equal(5, seen.Length);
                Assert.All(seen, place => Assert.True(MathF.Min(place.X, screen.X - place.X) < screen.X * 0.16f, $"A marker is at {place}."));
                Assert.All(seen.Index(), one => Assert.All(seen[(one.Index + 1)..], other => Assert.True(Vector2.Distance(one.Item, other) > 40f)));
            }));
    }

    [Fact]
    public void The_marker_of_an_enemy_out_of_the_picture_stays_beside_the_sign_of_his_attack()
    {
        IUnit enemy = null!;
        Stage.Play(_game.Begin("an attack from behind")
            .Do("an enemy behind is marked", () =>
            {
                var hero = _game.Hero.Body.Transform!;
                enemy = _game.SpawnEnemy(ThugDefinition.Red, hero.ToWorld(new Vector3(-4f, 0f, -9f)), hero.Forward);
                Signals.Fire(new ShowAlertSignal("enemy", enemy.Animator.GetBone(HumanBone.Head)!, enemy));
            })
            .Wait(0.5)
            .Expect("his marker shows", static () => Opacity() == 1f)
            .Do("he attacks", () => enemy.State.SetThreat(0.5f))
            .Wait(0.5)
            .Screenshot("markers-attack")
            .Expect("both can be read", () => Opacity() == 1f && Vector2.Distance(
                CenterOf(Shown<IndicatorView>()[0].IconImage),
                Runtime.Current.Cameras.Output.WorldToScreen(
                    enemy.Body.Transform!.GetInChildren<DangerIndicator>()!.Icons[0].Sprite.Object.Position).AsVector2()) > 60f));

        static float Opacity() => Shown<IndicatorView>()[0].IconImage.Element.Opacity;
    }

    [Fact]
    public void The_marker_of_a_boss_stands_beside_his_bar_wherever_that_makes_way_for_the_hero()
    {
        IUnit boss = null!;
        var scenario = _game.Begin("a boss's bar")
            .Do("a boss comes, and is marked", () =>
            {
                boss = _game.SpawnEnemy(BastornDefinition.Id, _game.Position + Maths.Forward, -Maths.Forward);
                Signals.Fire(new ShowAlertSignal("boss", boss.Animator.GetBone(HumanBone.Head)!, boss));
            });
        foreach (var aside in new[] { -0.8f, 0.3f, 0.8f })
        {
            scenario
                .Do($"he stands {aside} m aside, behind the hero's head", () =>
                    boss.Body.Transform!.Position = _game.Hero.Body.Transform!.ToWorld(new Vector3(aside, 0f, 7f)))
                .Wait(0.5)
                .Screenshot($"markers-boss {aside}")
                .Do("compare", () =>
                {
                    var bar = Shown<HealthBarView>().Single(view => view.ViewModel.HeadBone.Value?.GetInParents<IUnit>() == boss).HealthView;
                    var (element, place) = (bar.Object.Require<Element>(), CenterOf(Shown<IndicatorView>()[0].IconImage));
                    var (left, right) = (element.ToScreen(element.Rect.Min).X, element.ToScreen(element.Rect.Max).X);
                    Assert.InRange(MathF.Max(left - place.X, place.X - right), 20f, 45f);
                    Assert.True(Vector2.Distance(place, HeadOnScreen()) > 40f, $"The marker at {place} lies on the hero.");
                });
        }

        Stage.Play(scenario);
    }

    [Fact]
    public void A_fleeing_car_gets_its_marker_when_it_appears_and_shows_its_bar_only_while_damaged()
    {
        ICar car = null!;
        Stage.Play(_game.Begin("fleeing car")
            .Do("ask for the marker", () =>
                Signals.Fire(new ShowMissionIndicatorSignal(MissionType.ChaseCar, default!, IndicatorType.ChaseCar)))
            .Wait(0.2)
            .Expect("it waits for the car", () => Shown<IndicatorView>().Length == 0)
            .Do("the car appears", Spawn)
            .Wait(0.2)
            .Expect("it is marked", () => Shown<IndicatorView>() is [var marker] && marker.ViewModel.Target.Value == car.Handle!.Object)
            .Expect("its bar is hidden", () => Bars() is [_, { IsInvisible.Value: true }])
            .Do("damage it", () => car.State.Health.Value = 1)
            .Expect("its bar shows", () => Bars() is [_, { IsInvisible.Value: false, Health.Value: 0.25f }])
            .Do("wreck it", () => car.State.Health.Value = 0)
            .Expect("its bar is hidden again", () => Bars() is [_, { IsInvisible.Value: true }])
            .Do("end the mission", () => _game.Service<IMissionCarsRepository>().Clear())
            .Wait(0.1)
            .Expect("only the hero's bar is left", () => Bars().Length == 1));

        HealthBarViewModel[] Bars() => [.. Shown<HealthBarSetPopupView>()[0].ViewModel.Units];

        void Spawn()
        {
            var traffic = _game.Service<ICarTrafficService>();
            var road = Runtime.Current.Scenes.Find<RoadSystem>()!.Roads.MaxBy(static road => road.Roadside.Length)!;
            Assert.True(traffic.TrySpawnTrafficCar(new CarSpawnAreaSegment(road, 0, new Vector2(0.5f)), out var sample));
            car = traffic.SpawnCarForChase(sample.Configuration with { Type = CarType.Mission, Health = 4 }, sample);
            _game.Service<IMissionCarsRepository>().Add(car, hidingFromChase: true);
        }
    }

    [Fact]
    public void The_timer_the_task_counter_and_the_defence_follow_their_phases()
    {
        Stage.Play(_game.Begin("mission progress")
            .Do("start a timed delivery", () =>
            {
                Signals.Fire(new SetActiveTimerPopupSignal(true, 11f));
                Signals.Fire(new UpdateDeliveryProgressSignal(CurrentItemIndex: 0, MaxItemsCount: 3));
            })
            .Expect("the whole time shows", () => Timer() == "11" && Tasks() == "0/3")
            .Do("finish a task", () => Signals.Fire(new UpdateDeliveryProgressSignal(CurrentItemIndex: 1, MaxItemsCount: 3)))
            .Wait(2.1)
            .Screenshot("progress-delivery")
            .Expect("both have moved on", () => Timer() == "9" && Tasks() == "1/3")
            .Tap(Key.P)
            .Wait(3)
            .Tap(Key.Escape)
            .Expect("a pause costs no time and no progress", () => Timer() == "9" && Tasks() == "1/3")
            .Tap(Key.Tab)
            .Wait(0.5)
            .Screenshot("progress-hidden")
            .Expect("the hero screen covers the timer", static () => Shown<TimerPopupView>().Length == 0)
            .Tap(Key.Escape)
            .Wait(0.5)
            .Expect("it is back", () => Timer() != "")
            .Until("the time runs out", () => Timer() == "0.00")
            .Do("end the phase and start a defence", () =>
            {
                Signals.Fire(new SetActiveTimerPopupSignal(false, 0f));
                Signals.Fire(new ClearDeliveryProgressSignal());
                StartDefence(_game.Service<IPopupProvider>().Get<DefendObjectMissionPopupViewModel>());
            })
            .Wait(0.1)
            .Screenshot("progress-defence")
            .Expect("only the defence shows", () => Shown<TimerPopupView>().Length == 0 && Tasks() == ""
                && Shown<DefendObjectMissionPopupView>()[0] is { HealthSlider.Value: 0.5f, ProgressLabel.Parameter: "25" })
            .Tap(Key.P)
            .Wait(0.5)
            .Tap(Key.Escape)
            .Wait(0.5)
            .Expect("a timer that is over stays away", static () => Shown<TimerPopupView>().Length == 0));

        static string Timer() => Shown<TimerPopupView>()[0].TimerLabel.Text;

        static string Tasks() =>
            Shown<DeliveryProgressView>()[0] is { CanvasGroup.Opacity: 1f } view ? view.DeliveryProgressLabel.Label.Text : "";

        static void StartDefence(DefendObjectMissionPopupViewModel model)
        {
            model.Duration.Value = 60f;
            model.MaxHealth.Value = 80f;
            model.Health.Value = 40f;
            model.UnitName.Value = "Hit";
            model.ProgressLabelKey.Value = "defence.progress";
            model.UnitImage.Value = new UiIcons().Heart;
            model.DefendMissionActivated.Value = true;
            model.TimeLeft.Value = 15f;
        }
    }

    private Vector2 HeadOnScreen() =>
        Runtime.Current.Cameras.Output.WorldToScreen(_game.Hero.Animator.GetBone(HumanBone.Head)!.Position).AsVector2();

    private IUnit SpawnThug(float aside)
    {
        var hero = _game.Hero.Body.Transform!;
        return _game.SpawnEnemy(ThugDefinition.Red, hero.ToWorld(new Vector3(aside, 0f, 1.4f + MathF.Abs(aside) * 1.6f)), -hero.Forward);
    }

    private SceneObject Beacon(float degrees)
    {
        var beacon = Runtime.Current.Scenes.Add(new SceneObject("Beacon"));
        beacon.Position = _game.Position + Vector3.Transform(_game.Hero.Body.Forward, Maths.Euler(0f, degrees, 0f)) * 60f;
        return beacon;
    }
}
