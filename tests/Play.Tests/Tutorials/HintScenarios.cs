using System.Collections;
using Skyline.Ai;
using Skyline.Configuration;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Guidance;
using Skyline.Guidance.Tutorials;
using Skyline.Localization;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Skills;
using Skyline.Missions.Phases;
using Skyline.Movement.Anchors;
using Skyline.Play.Tests.Hud;
using Skyline.Play.Tests.Skills;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.Ui.Hud.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.World.HeroSense;
using Skyline.World.LootBoxes;

namespace Skyline.Play.Tests.Tutorials;

[Trait("Length", "Long")]
public sealed class HintScenarios
{
    private readonly GameDriver _game = new() { PlaysTutorials = true };

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    private TutorialConfiguration Tutorials => _game.Service<IConfigProviderService>().Get<TutorialConfiguration>()!;

    [Theory]
    [InlineData(InputDeviceKind.Gamepad, SystemLanguage.English)]
    [InlineData(InputDeviceKind.KeyboardAndMouse, SystemLanguage.Russian)]
    public void Each_hint_appears_when_its_skill_is_of_use_and_ends_by_the_key_it_shows(InputDeviceKind device, SystemLanguage language)
    {
        var arena = new SkillArena(_game);
        (string Name, Action Prepare, double Seconds)[] lessons =
        [
            ("Swing", static () => { }, 1.2),
            ("Strike", () => Meet(3f), 0.05),
            ("Dodge", () => Meet(6f), 0.05),
            ("Gadget", () => Meet(8f), 0.05),
            ("Finisher", GainFocus, 0.05),
            ("Launch", () => Meet(2f), 0.5),
            ("ThreadStrike", () => Meet(10f), 0.05),
            ("Weapon", DropClub, 0.05),
            ("Zip", () => _game.Hero.State.Attributes.TryApply(UnitAttributesUtility.InDelivery), 0.05),
        ];
        var scenario = _game.Begin($"hints by {device}").Do("reach the sixth mission", () =>
        {
            _game.Service<LanguageController>().SetLanguage(language);
            Saved.TutorialProgress.CompletedSequences.AddRange(Tutorials.Skills.TutorialSequences.Select(static each => each.Name));
            Saved.TutorialProgress.CompletedSequences.AddRange(Tutorials.Meta.TutorialSequences.Select(static each => each.Name));
            Saved.CampaignProgress.CurrentLevel = 6;
            _game.Service<IInventoryService>().AddCash(new Cash(1000));
            _game.Service<ICharacterSkillService>().Obtain(new SkillId("AirCombo"));
            _game.Service<IGadgetService>().AddGadget(new GadgetId("VelkarGadgetWebShot"));
            _game.Service<IGadgetService>().ForceEquipGadget(new GadgetId("VelkarGadgetWebShot"));
        });
        _ = device == InputDeviceKind.Gamepad ? scenario.Tap(PadButton.West) : scenario.Tap(Key.W);
        foreach (var (name, prepare, seconds) in lessons)
        {
            scenario
                .Until("the arena is cleared", SkillArena.Run(arena.Reset()), within: 20)
                .Do($"give {name} a use", () =>
                {
                    prepare();
                    Saved.TutorialProgress.CompletedSequences.Remove(name);
                })
                .Until($"{name} is hinted", () => Line(name) is not null);
            if (name == "Zip")
            {
                scenario.Until("a ledge is aimed at", () =>
                    _game.Service<IWebPositionProvider>().HasZipPoint || !_game.LookAlong(Runtime.Current.Cameras.Output.Right));
            }

            scenario
                .Wait(0.3).Screenshot($"hint-{device}-{name}")
                .Until($"{name} is learnt", SkillArena.Run(PressUntilLearnt(name, seconds)), within: 4)
                .Until("its hint goes", () => Line(name) is null, within: 3);
        }

        scenario.Run();

        // A blow may interrupt the first try.
        IEnumerable PressUntilLearnt(string name, double seconds)
        {
            while (!Saved.TutorialProgress.CompletedSequences.Contains(name))
            {
                var control = ShownControl(name, device);
                Set(control, true);
                yield return SkillArena.Seconds((float)seconds);
                Set(control, false);
                yield return SkillArena.Seconds(0.3f);
            }
        }

        void Meet(float ahead) => arena.Spawn(ThugDefinition.Blue, ahead).Body.Transform!.Require<EnemyController>().EnableAI = true;

        void GainFocus()
        {
            Meet(4f);
            _game.Hero.State.ReceiveAttackPower(1000f);
        }

        void DropClub()
        {
            Meet(14f);
            Runtime.Current.Coroutines.Start(Disarm(arena.Spawn(JockDefinition.City, ahead: 3f)));
        }
    }

    [Fact]
    public void The_hero_sense_is_hinted_where_it_finds_a_chest() => _game.Begin("hint of the hero sense")
        .Do("go to where the fifth mission leads past one", () =>
        {
            Saved.CampaignProgress.CurrentLevel = 5;
            Saved.TutorialProgress.CompletedSequences.AddRange(Tutorials.Skills.TutorialSequences.Select(static each => each.Name));
            Saved.TutorialProgress.CompletedSequences.Remove("HeroSense");
            _game.Teleport(_game.Service<ISpawnPointsProvider>().Get(Places.Corner(District.Business, 42)).Position, Maths.Forward);
        })
        .Until("it is hinted", () => Line("HeroSense") is not null, within: 2)
        .Tap(Key.V)
        .Wait(0.8).Screenshot("hint-chest")
        .Until("a chest is marked", static () => HudDriver.Shown<HeroSenseLootBox>().Any(static chest => chest.IsHighlighted), within: 2)
        .Do("open all", static () => Array.ForEach(HudDriver.Shown<ChestLootBox>(), static chest => chest.SetCollected()))
        .Until("the hint goes", () => Line("HeroSense") is null, within: 1)
        .Run();

    private static void Set(KeyboardInputControl control, bool isDown)
    {
        var input = Runtime.Current.Input;
        if (control.Pad is { } pad)
        {
            input.Set(pad, isDown);
        }
        else if (control.Mouse is { } button)
        {
            input.Set(button, isDown);
        }
        else
        {
            input.Set(control.Key!.Value, isDown);
        }
    }

    private IEnumerator Disarm(IUnit enemy)
    {
        yield return Wait.Seconds(0.3f);
        var club = enemy.Weapons.CurrentWeapon!;
        enemy.Weapons.DropCurrentWeapon(destroy: false, default, startTriggers: true);
        enemy.Body.Transform!.Position += Maths.Forward * 8f;
        yield return Wait.Seconds(0.6f);
        _game.Teleport(club.Object.Position.WithY(_game.Position.Y), Maths.Forward);
    }

    private KeyboardInputControl ShownControl(string lesson, InputDeviceKind device) => Line(lesson)!.Actions
        .SelectMany(_game.Service<KeyboardInputConfig>().GetControls).First(control => control.Device == device);

    private InputGlyph? Line(string lesson) => _game.Service<ITutorialTargetObjectRegistry>().FindTargetObjects(lesson)
        .Where(static hint => hint.IsActiveInScene).Select(static hint => hint.GetInChildren<InputGlyph>())
        .FirstOrDefault(static key => key is not null);
}
