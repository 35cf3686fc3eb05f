using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Skins;
using Skyline.Play.Tests.Hud;
using Skyline.Presentation.Stands;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Gifts;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Progression.Announcements;
using Skyline.Ui.Progression.LevelUp;
using Skyline.Ui.Progression.Rewards;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Progression.Track;
using Skyline.Ui.Unlocks;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Progression;

/// <summary>What must hold for the progression windows whatever they show: their texts fit, and they leave nothing behind.</summary>
public sealed class ProgressionWindowScenarios
{
    private static readonly Key[] Keys = [Key.M, Key.Escape, Key.Enter, Key.Enter, Key.Up, Key.Down, Key.Left, Key.Right];

    private GameDriver _game = new();

    private static bool IsCollecting => Shown<DistrictProgressionCollectRewardView>().Length > 0;

    private IUINavigator Navigator => _game.Service<IUINavigator>();

    private IPopupProvider Popups => _game.Service<IPopupProvider>();

    [Theory]
    [InlineData(1280, 720, SystemLanguage.English)]
    [InlineData(2560, 1080, SystemLanguage.Russian)]
    [InlineData(3840, 2160, SystemLanguage.Russian)]
    public void Every_text_fits_its_place(int width, int height, SystemLanguage language)
    {
        var misfits = new List<string>();
        var scenario = _game.Begin("progression texts").Do("set the screen and the language", () =>
        {
            Runtime.Current.Ui.ScreenSize = new Vector2(width, height);
            _game.Service<LanguageController>().SetLanguage(language);
            FillTracks();
        });
        See<NewFeatureUpdatePopupView>(() => Popups.Show<NewFeatureUpdatePopupViewModel>()).Tap(Key.Escape);
        See<PremiumSubscriptionDailyRewardView>(() => Navigator.Show<PremiumSubscriptionDailyRewardViewModel>(asSingle: true))
            .Tap(Key.Escape);
        See<UnlockSkinScreenView>(() =>
            {
                _game.Service<SignalBus>().Fire(new CharacterSkinUnlockedSignal([new("velkar_graffiti")]));
                _game.Service<CharacterSkinUnlockNotificationService>().TryShowSkinNotification();
            })
            .Do("leave", () => Navigator.Show<BattleScreenViewModel>());
        See<UnlockBusinessProgressionView>(() => Popups.Show<UnlockBusinessProgressionViewModel>(), seconds: 0.8).Tap(Key.Enter).Tap(Key.Escape);
        See<UnlockChinatownProgressionView>(() => Popups.Show<UnlockChinatownProgressionViewModel>(), seconds: 1.6)
            .Tap(Key.Enter).Until("the tab is unlocked", static () => !Runtime.Current.Ui.IsLocked).Tap(Key.Escape);
        See<DistrictProgressionLevelUpView>(() => _game.Service<IDistrictProgressionLevelUpNotifier>().Notify(DistrictId.Business));
        See<DistrictProgressionView>(() => Shown<DistrictProgressionLevelUpView>()[0].ViewModel.Close.Execute(), seconds: 1.2);
        See<DistrictProgressionCollectRewardView>(() => Cell(0).TryGetReward.Execute(Cell(0)));
        Stage.Play(scenario.Do("all fit", () => Assert.True(misfits.Count == 0, string.Join('\n', misfits))), width, height);

        Scenario See<T>(Action open, double seconds = 0.5) where T : Component => scenario
            .Do($"open {typeof(T).Name}", open)
            .Wait(seconds)
            .Screenshot($"{typeof(T).Name}-{width}")
            .Do("check its texts", () => misfits.AddRange(FindMisfits<T>()));
    }

    [Fact]
    public void Fifty_openings_of_a_track_with_a_hero_on_it_leave_no_object_or_texture_behind()
    {
        _game = new GameDriver { PlaysCampaign = true };
        var (textures, objects) = (new List<WeakReference>(), new List<int>());
        var scenario = _game.Begin("fifty openings").Do("put a hero on the track", () =>
        {
            FillTracks();
            var level = _game.Service<IDistrictProgressionConfigProvider>().Get(DistrictId.Business).Levels[2];
            level.IsHighlighted = true;
            level.MainRewardContent = new ContentItem(new CharacterContent(new CharacterId("Quillon"), 1), Rarity.Epic, false);
        });
        for (var i = 0; i < 50; i++)
        {
            scenario.Tap(Key.M).Wait(0.2)
                .Do("note the stand's texture", () => textures.Add(new WeakReference(
                    ((DistrictProgressionHighlightRewardViewModel)Cell(2)).RenderTexture.Value!)))
                .Tap(Key.Escape)
                .Do("count", () => objects.Add(Runtime.Current.Scenes.FindAll<Element>(includeInactive: true).Count));
        }

        scenario.Do("only the last opening's cells are left", () =>
        {
            GC.Collect();
            Assert.Equal(objects[0], objects[^1]);
            Assert.Equal(1, textures.Count(static texture => texture.IsAlive));
            Assert.Empty(Runtime.Current.Scenes.FindAll<ProgressionRewardUnitStand>(includeInactive: true));
        }).Run();
    }

    [Fact]
    public void The_button_opens_the_district_that_the_hero_is_in() => _game.Begin("the other district's reward")
        .Do("earn it across the canal", () =>
        {
            FillTracks();
            _game.Service<IGameStateStorage>().Get().DistrictProgressionSet.Districts
                .Single(static district => district.DistrictId == DistrictId.Business).Experience = 0;
        })
        .Tap(Key.M).Wait(0.3)
        .Expect("the page of this side is open", () =>
            _game.Service<IScreenProvider>().GetModel<DistrictProgressionViewModel>().SelectedDistrictId.Value == DistrictId.Business)
        .Run();

    [Fact]
    public void A_thousand_random_presses_on_full_tracks_leave_no_lock_or_pause()
    {
        var (random, presses) = (new Random(1), 0);
        _game.Begin("random presses")
            .Do("fill the tracks", FillTracks)
            .Until("press at random", () => Press(Runtime.Current.Clock.TimeScale == 0f ? random.GetItems(Keys, 1)[0] : Key.M, every: 4)
                && ++presses == 1000, within: 100)
            .Do("let go", static () => Runtime.Current.Input.ReleaseAll()).Wait(0.5)
            .Until("back out", () => !Press(IsCollecting ? Key.Enter : Key.Escape, every: 30) && _game.HasControl, within: 30)
            .Expect("play goes on", static () => Runtime.Current.Clock.TimeScale == 1f && !Runtime.Current.Ui.IsLocked)
            .Expect("rewards were collected", () => _game.Service<IDistrictProgressionProvider>().GetAllProgressions()
                .Any(static progression => progression.CurrentRewardLevel > 1))
            .Until("the counter has all the cash", () => _game.Service<IInventoryDecorator>().Cash.Value
                == _game.Service<IGameStateStorage>().Get().Inventory.Cash.Amount)
            .Run();
    }

    private static bool Press(Key key, int every)
    {
        var isDue = Runtime.Current.Clock.Frame % every == 0;
        Runtime.Current.Input.ReleaseAll();
        Runtime.Current.Input.Set(key, isDue);
        return isDue;
    }

    private static IEnumerable<string> FindMisfits<T>() where T : Component
    {
        var screen = Rect.Between(Vector2.Zero, Runtime.Current.Ui.ScreenSize);
        var labels = Shown<Label>().Where(static label => label.Text != "" && label.Object.GetInParents<T>() is not null).ToArray();
        Assert.NotEmpty(labels);
        return labels
            .Where(label => label.TextSize.X > label.Element.Size.X + 1f
                || (label.IsWrapped && label.TextSize.Y > label.Element.Size.Y + 1f)
                || (label.Object.GetInParents<ScrollList>() is null && !screen.Contains(CenterOf(label))))
            .Select(static label => $"{typeof(T).Name}: '{label.Text}' takes {label.TextSize} of {label.Element.Size}");
    }

    private DistrictProgressionBaseRewardViewModel Cell(int index) =>
        _game.Service<IScreenProvider>().GetModel<DistrictProgressionViewModel>().RewardsViewModel.Items[index];

    /// <summary>Opens both districts, seen before and at their last level, without a toast.</summary>
    private void FillTracks()
    {
        foreach (var district in _game.Service<IGameStateStorage>().Get().DistrictProgressionSet.Districts)
        {
            _game.Service<IDistrictProgressionConfigProvider>().Get(district.DistrictId).CampaignLevelRequiredForUnlock = 1;
            district.Experience = 13000;
            _game.Service<IDistrictProgressionService>().ShowScreen(district.DistrictId);
        }

        _game.Service<SignalBus>().Fire(new HighlightProgressionButtonSignal());
    }
}
