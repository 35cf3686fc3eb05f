using System.Numerics;
using Skyline.Ai;
using Skyline.App.Startup;
using Skyline.Content.City;
using Skyline.Content.Cutscenes;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Missions.Campaign;
using Skyline.Content.Missions.Stunts;
using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Engine.Ui.Elements;
using Skyline.Guidance;
using Skyline.Localization;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Metrics;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Screens;
using Skyline.Play.Tests.Hud;
using Skyline.Services.Scenes;
using Skyline.Skills.Combat.Throws;
using Skyline.TestSupport;
using Skyline.Ui.Cutscenes;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Progression.Toast;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Lighting;

namespace Skyline.Play.Tests.Missions;

/// <summary>Plays the opening, every cutscene and the missions around them. The screenshots make a strip of each.</summary>
[Trait("Length", "Long")]
public sealed class CutsceneScenarios
{
    private const int MostShots = 7;

    /// <summary>Characters that a player reads in a second.</summary>
    private const double ReadingSpeed = 17.5;

    private readonly MissionRun _run = new();

    private GameDriver Game => _run.Game;

    private ICutsceneManager Cutscenes => Game.Service<ICutsceneManager>();

    private TimelineDirector? Playing =>
        Cutscenes.CutsceneObject?.Require<TimelineDirector>() is { IsPlaying: true } playing ? playing : null;

    private static TimeState Time => VisualSetter.Instance!.Palette!.Time;

    private static float TimeScale => Runtime.Current.Clock.TimeScale;

    [Fact]
    public void A_new_game_waits_for_the_player_to_hold_and_to_let_go()
    {
        var game = new GameDriver { PlaysCampaign = true, PlaysOpening = true };
        Stage.Play(game.Load("Opening")
            .Until("he is asked to hold", () => IsShown(game, SwingStunt.HoldHint), within: 40)
            .VisitMenu(game)
            .Until("time all but stands still", static () => TimeScale is > 0f and < 0.01f)
            .Screenshot("hold")
            .Do("tap, as a careless player does", static () => GameDriver.Press(Key.Space))
            .Wait(0.1)
            .Do("and let go", static () => GameDriver.Release(Key.Space))
            .Always("the game goes on waiting", 1, () => TimeScale is > 0f and < 0.01f && IsShown(game, SwingStunt.HoldHint))
            .Do("hold", static () => GameDriver.Press(Key.Space))
            .Wait(1.5)
            .Screenshot("swing")
            .Expect("time runs at its full speed", static () => TimeScale == 1f)
            .Until("he is asked to let go", () => IsShown(game, SwingStunt.ReleaseHint))
            .Screenshot("release")
            .Do("let go", static () => GameDriver.Release(Key.Space))
            .Until("he flies on", () => game.HasControl && TimeScale == 1f)
            .Expect("high above the street", () => game.Position.Y is > 50f and < 80f)
            .Expect("only now he is briefed", static () => HudDriver.Shown<DialoguePopupView>() is not [{ Panel.Object.IsActive: true }])
            .Expect("the goal lies ahead", () => Maths.Angle(Runtime.Current.Cameras.Output.Forward.Flat(), WayToGoal(game)) < 15f)
            .Wait(1)
            .Screenshot("flight")
            .Expect("which can be read", static () => HudDriver.Shown<DialoguePopupView>() is [{ Panel.Object.IsActive: true }])
            .Do("swing for real", static () => GameDriver.Press(Key.Space, Key.W))
            .Until("he does", () => game.Skill.Contains("Swing", StringComparison.Ordinal), within: 3)
            .Wait(0.6)
            .Screenshot("own swing")
            .Until("holding on takes him over the ring", () => WayToGoal(game).Length() < 20f));
    }

    [Theory]
    [InlineData("OffTheHook")]
    [InlineData("PondLife")]
    public void A_mission_that_opens_with_an_animation_hands_the_hero_over(string mission)
    {
        var scenario = _run.Start(mission);
        for (var i = 0; i < 10; i++)
        {
            scenario.Always("it plays", mission == "PondLife" ? 0.45 : 1.1, () => !_run.PlayUntil(false)).Screenshot($"{i}");
        }

        Stage.Play(scenario.Until("he obeys", () => _run.PlayUntil(Game.HasControl && TimeScale == 1f)));
    }

    [Theory]
    [InlineData("OverBudget")]
    public void A_fight_between_two_cutscenes_is_won_by_input(string mission)
    {
        var isWon = false;
        Stage.Play(_run.Start(mission)
            .Do("watch for the win", () => Game.Service<IGameMetricObservable>().Subscribe(
                signal => isWon |= signal.GameMetric is CompleteMissionMetric))
            .Until("it is won", () => _run.PlayUntil(isWon), within: 400)
            .Always("the last picture stays until the results cover it", 4.7, () => Playing is not null)
            .Until("time runs", static () => TimeScale == 1f, within: 2)
            .Screenshot("results")
            .Always("the wall that fell doesn't stand behind them", 2, () =>
                !Game.Service<ISpawnPointsProvider>().Get(Places.LanternMarket).IsInsideLocker));
    }

    [Fact]
    public void A_boss_has_his_last_word_on_clean_ground() => Stage.Play(_run.Begin("FullBoil")
        .Until("the ground burns", () => _run.PlayUntil(Runtime.Current.Scenes.Find<PoisonField>() is not null), within: 120)
        .Until("he is beaten", () =>
        {
            Game.Service<IActiveEnemyProvider>().AliveEnemies.ToList().ForEach(LastBlowScenarios.Fell);
            return Playing is not null;
        }, within: 60)
        .Wait(0.2)
        .Screenshot("beaten")
        .Expect("it burns no more", static () => Runtime.Current.Scenes.Find<PoisonField>() is null)
        .Expect("he is on his feet, and all of him in the picture", () => HipsOf("BossBastorn") > 0.85f && IsHeadSeen("BossBastorn"))
        .Until("he is seen to fall on his knee", () => HipsOf("BossBastorn") < 0.6f && IsHeadSeen("BossBastorn"), within: 1));

    [Theory]
    [InlineData("HeavyGoods")]
    [InlineData("Sender")]
    public void A_saved_game_can_start_with_a_cutscene(string mission)
    {
        Game.Starting += () => Game.Service<SignalBus>().Subscribe<SceneLoadedSignal>(
            () => Game.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel = CampaignRoster.LevelOf(mission));
        Stage.Play(Game.Load(mission)
            .Until("it plays", () => _run.PlayUntil(Playing is not null), within: 60)
            .Wait(0.5)
            .Expect("it has the camera", static () => Runtime.Current.Cameras.Active is FramingCamera)
            .Expect("no bar, toast or hit counter lies over it", static () => IsHidden<HealthBarSetPopupView>()
                && IsHidden<DistrictProgressionExperienceNotificationView>() && IsHidden<ComboMeterPopupView>())
            .Tap(Key.Escape)
            .Screenshot("paused")
            .Expect("it pauses", static () => TimeScale == 0f)
            .Tap(Key.Escape)
            .Expect("it goes on, without the HUD", () => TimeScale == 1f && Playing is not null && IsHidden<BattleScreenView>())
            .Until("the player gets control", () => _run.PlayUntil(Game.HasControl && Game.Hero.State.IsOnGround), within: 40)
            .Always("the view doesn't lose him on its way", 0.6, () => Runtime.Current.Cameras.Output.Shows(Game.Hero.Body.ColliderCenter)));
    }

    [Fact]
    public void Dinner_is_in_the_evening_and_the_night_shift_goes_on_from_there() => Stage.Play(_run.Begin("SignHere")
        .Expect("it is evening on the way there", () => Time == TimeState.Evening)
        .Until("the next mission can be played", () => _run.PlayUntil(_run.Name == "FirstNight" && Game.HasControl), within: 120)
        .Screenshot("night shift")
        .Expect("it is evening", () => Time == TimeState.Evening)
        .Do("jump back into the story", () => _run.JumpTo("SmallChange"))
        .Until("it runs", () => _run.PlayUntil(_run.Name == "SmallChange" && Game.HasControl), within: 40)
        .Expect("it is day again", () => Time == TimeState.Day)
        .Do("return to the night shift", () => _run.JumpTo("NightPost"))
        .Until("it is night", () => _run.PlayUntil(Time == TimeState.Night), within: 40)
        .Do("start the saved game", () => Game.Service<IGameHost>().Restart())
        .Wait(0.1)
        .Until("it begins at night", static () => VisualSetter.Instance?.Palette?.Time == TimeState.Night, within: 60));

    [Theory]
    [InlineData("LateAgain", 22)]
    [InlineData("OverBudget", 3)]
    public void A_restart_or_a_jump_in_the_middle_gives_everything_back(string mission, double seconds) => Stage.Play(_run.Start(mission)
        .Wait(seconds)
        .Expect("the hero is not the player's", () => !Game.HasControl)
        .Do("restart", () => Game.Service<SignalBus>().Fire(new MissionRestartSignal()))
        .Until("the cutscene starts over", () => Playing is { Time: < 1f } && TimeScale == 1f)
        .Do("jump to another mission", () => _run.JumpTo("SmallChange"))
        .Until("he obeys", () => _run.PlayUntil(Game.HasControl))
        .Expect("nothing is left", () => Cutscenes.CutsceneObject is null && IsFree()));

    [Fact]
    public void Every_cutscene_keeps_its_camera_out_of_walls_and_actors_and_gives_everything_back()
    {
        List<string> hurried = [];
        var scenario = Game.Begin("Cutscene").Do("Gromdar joins", () => Game.Hire(new CharacterId("Gromdar")))
            .Do("Velkar dresses up", () => Wear(new CharacterSkinId("velkar_chinese")))
            .Do("watch the lines", () => CollectHurriedLines(hurried));
        foreach (var cutscene in CutsceneRoster.Create())
        {
            var (name, hero) = (cutscene.GetType().Name, "");
            scenario
                .Do($"start a mission for {name}", () => _run.JumpTo(MissionFor(name)))
                .Wait(1.5)
                .Until("it runs", () => _run.PlayUntil(Game.HasControl || Playing is not null), within: 30)
                .Do($"play {name}", () => hero = Play(cutscene));
            for (var shot = 0; shot < MostShots; shot++)
            {
                var index = shot;
                scenario.Until($"shot {index} of {name}", () => IsIn(index), within: 10).Screenshot($"{name} {index}");
            }

            scenario
                .Until($"{name} is over", () => Playing is null)
                .Wait(0.2)
                .Expect("the same hero stands on the ground", () => Game.HeroName == hero && Game.Hero.State.IsOnGround)
                .Expect("he and the camera are free", IsFree);
        }

        Stage.Play(scenario);
        Assert.Empty(hurried);
    }

    [Fact]
    public void A_double_plays_a_fallen_lead_and_a_cutscene_cut_short_gives_everything_back()
    {
        var (dinner, gromdar) =
            (CutsceneRoster.Create().Single(static each => each.GetType().Name == "Dinner"), new CharacterId("Gromdar"));
        var squad = () => Game.Service<IHeroesSquadService>();
        var velkar = () => squad().Members.Single(static member => member.CharacterId == new CharacterId("Velkar"));
        Stage.Play(_run.Begin("OtherBank", () => Game.Hire(gromdar))
            .Do("Velkar is down", () =>
            {
                squad().TrySelectMember(gromdar);
                velkar().HealthNormalized.Value = 0f;
            })
            .Wait(1)
            .Do("play", () => Play(dinner))
            .Wait(3)
            .Screenshot("double")
            .Expect("Gromdar stays out of it", () => Game.HeroName == "Gromdar" && !Game.Hero.IsActive)
            .Do("cut it short", () => Cutscenes.DestroyCutscene())
            .Wait(1)
            .Screenshot("after")
            .Expect("Velkar is still down", () => velkar().HealthNormalized.Value == 0f)
            .Expect("he is back", () => Game.HasControl && Game.Hero.State.IsOnGround && IsFree()));
    }

    /// <summary>Notes each line that is gone before its longest translation can be read.</summary>
    private void CollectHurriedLines(List<string> hurried)
    {
        var (line, since) = (default(LocalizedFrase), 0.0);
        Game.Service<IWindowProvider>().GetPopup<CutscenePopupViewModel>(asSingle: true).Line.Subscribe(next =>
        {
            var now = Runtime.Current.Clock.GameTime;
            if (line?.Lines.Select(static each => each.Val!.Length).Append(line.DefaultStr.Length).Max() > (now - since + 0.05) * ReadingSpeed)
            {
                hurried.Add(line.FraseKey);
            }

            (line, since) = (next, now);
        });
    }

    private float HipsOf(string actor) => BoneOf(actor, HumanBone.Hips).Y - Game.Position.Y;

    private bool IsHeadSeen(string actor) =>
        Runtime.Current.Cameras.Output.WorldToViewport(BoneOf(actor, HumanBone.Head)) is { X: > 0.1f and < 0.9f, Y: > 0.1f and < 0.9f };

    private Vector3 BoneOf(string actor, HumanBone bone) =>
        Cutscenes.CutsceneObject!.Children.Single(each => each.Name == actor).GetInChildren<Animator>()!.GetBone(bone)!.Position;

    private static bool IsHidden<T>() where T : Component =>
        Runtime.Current.Scenes.FindAll<T>(includeInactive: true).All(static view => view.Object.Require<ElementGroup>().Opacity == 0f);

    private static Vector3 WayToGoal(GameDriver game) =>
        (game.Service<ISpawnPointsProvider>().Get(Places.LindenPark.Arena()).Position - game.Position).Flat();

    private static bool IsShown(GameDriver game, string hint) =>
        game.Service<ITutorialTargetObjectRegistry>().FindTargetObjects(hint).Any(static each => each.IsActiveInScene);

    /// <summary>Those with a live car or boss play in their own missions, the others in a quiet one.</summary>
    private static string MissionFor(string cutscene) => cutscene switch
    {
        "LimousineLeaves" => "NotAtHome",
        "StolenLunch" => "WrongVan",
        "BiggyOpening" => "OverBudget",
        "MorgenOpening" => "SideEffects",
        "BastornOpening" => "FullBoil",
        "SirroweOpening" => "Grounded",
        "DravmorOpening" => "Refused",
        "ParcelDrop" or "PhoneCall" or "WallFalls" => "Express",
        _ => "QuietPlease",
    };

    private void Wear(CharacterSkinId skin)
    {
        var saved = new Metagame.Core.Entities.Game(Game.Service<IGameStateStorage>().Get());
        Game.Service<IContentModel>().ApplyContent(saved, new CharacterSkinContent(skin));
        Game.Service<ICharacterSkinService>().SelectSkin(skin);
    }

    private string Play(CutsceneDefinition cutscene)
    {
        if (Playing is null)
        {
            Game.Service<IHeroesSquadService>().TrySelectMember(new CharacterId("Gromdar"));
            Cutscenes.Prepare(cutscene.AssetId);
            Cutscenes.CutsceneObject!.Position = Game.Position;
            ScreenHelper.SetActiveScreens(Game.Service<IWindowProvider>(), MissionScreensUtility.MakeInvisibleMissionScreensConfig);
            Runtime.Current.Tasks.Run(Cutscenes.PlayCutscene(cameraResetRequired: true), "The cutscene");
            return "Gromdar";
        }

        return Game.HeroName;
    }

    /// <summary>Whether most of a shot is over, or there is no such shot.</summary>
    private bool IsIn(int shot)
    {
        var camera = Runtime.Current.Cameras.Output;
        if (Playing is not { } director || director.Tracks.OfType<CameraTrack>().Single().Shots.ElementAtOrDefault(shot) is not { } next)
        {
            return true;
        }

        Assert.True(camera.Position.Y > GameDriver.Plan.HeightAt(camera.Position.ToHorizontalVector2()) || director.Time < 0.1f);
        List<Animator> actors = [Game.Hero.Animator.SkinTransform!.Require<Animator>()];
        director.Object.CollectInChildren(actors);
        Assert.DoesNotContain(actors, actor => IsBeforeLens(actor.GetBone(HumanBone.Chest)!.Position - camera.Position));
        List<ParticleEffect> effects = [];
        director.Object.CollectInChildren(effects);
        Assert.DoesNotContain(effects, static effect => effect is { Settings.IsFlat: true, Count: > 0 } && FlickersAt(effect.Object.Position));
        return next.Span.ProgressAt(director.Time) > 0.6f;

        static bool FlickersAt(Vector3 position) =>
            Runtime.Current.Physics.Raycast(position + Maths.Up * 0.01f, -Maths.Up, 0.03f, LayerMask.All, out _, withTriggers: false);

        bool IsBeforeLens(Vector3 offset) => offset.Length() < 0.8f && Maths.Angle(offset, camera.Forward) < 60f;
    }

    private bool IsFree() =>
        Game.Hero is { State.IsCinematicPlaying: false, State.DisableSkillInput: false, Movement.DisableRootMotion: false }
        && Runtime.Current.Cameras is { Active: FreeLookCamera, Output.Background: null };
}
