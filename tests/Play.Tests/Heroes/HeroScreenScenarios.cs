using System.Numerics;
using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Localization;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skins;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Ui.Heroes.Gadgets;
using Skyline.Ui.Heroes.Skills;
using Skyline.Ui.Heroes.Skins;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Shop;
using Skyline.Units.Player;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Heroes;

public sealed class HeroScreenScenarios
{
    private static readonly CharacterId Velkar = new("Velkar");
    private static readonly CharacterId Quillon = new("Quillon");

    private GameDriver _game = new();

    private static SkillsScreenView Screen => Shown<SkillsScreenView>().Single();

    private static SkillDetailsView Details => Shown<SkillDetailsView>().Single();

    private static bool IsLocked => Runtime.Current.Ui.IsLocked;

    private IInventoryService Inventory => _game.Service<IInventoryService>();

    private CharacterUnlockTimerState Rest =>
        _game.Service<IGameStateStorage>().Get().TimerSetState.CharacterUnlockTimers.Single();

    private GameConfig Config => _game.Service<IConfigProviderService>().Get<GameConfig>()!;

    private int Cash => Inventory.GetCash().Amount;

    [Fact]
    public void A_skill_is_paid_when_its_animation_ends_and_opens_the_next_one_along_its_link()
    {
        var price = 0;
        Open(cash: 0)
            .Screenshot("1 details")
            .Tap(PadButton.RightShoulder)
            .Screenshot("2 tree")
            .Click(() => Node("VelkarAirLaunchSplash")).Wait(0.5)
            .Expect("a skill without its parent says so", () => Details.LockedSkillView.IsActive && !Details.UnlockButton.IsRunning)
            .Tap(PadButton.DirectionUp).Tap(PadButton.DirectionUp).Tap(PadButton.South).Tap(PadButton.South, seconds: 0.4).Wait(0.5)
            .Expect("up follows the link to the parent", () => Details.ViewModel.SkillId.Value == "AirCombo")
            .Expect("a second press right after the first doesn't buy it", static () => Shown<CashShopPopupView>().Length == 0)
            .Screenshot("3 skill")
            .Tap(PadButton.South).Wait(0.3)
            .Expect("too little cash opens the shop", () => Shown<CashShopPopupView>().Length == 1 && !IsLocked)
            .Tap(PadButton.East)
            .Do("earn the price", () => Inventory.AddCash(new Cash(price = Details.ViewModel.Price.Value)))
            .Click(() => Details.UnlockButton)
            .Tap(Key.Escape)
            .Expect("nothing is paid and no key works yet", () => IsLocked && Cash == price && Details.IsRunning)
            .Until("it is learned", () => Hero(Velkar).HasSkill(new SkillId("AirCombo")), within: 2)
            .Expect("it is paid and the next one is open", () =>
                Cash == 0 && !IsLocked && Node("VelkarAirLaunchSplash").ViewModel.IsUnlocked.Value)
            .Tap(Key.Escape).Wait(0.5)
            .Expect("back only closes the details", () => Screen.IsRunning && Shown<SkillDetailsView>().Length == 0)
            .Tap(Key.Escape)
            .Expect("play goes on", () => _game.HasControl && Runtime.Current.Clock.TimeScale == 1f)
            .Expect("no camera is left behind", static () => Runtime.Current.Cameras.OffscreenCameras.Count == 0)
            .Restart(_game)
            .Expect("the purchase was kept", () => Cash == 0 && Hero(Velkar).HasSkill(new SkillId("AirCombo")))
            .Run();
    }

    [Fact]
    public void A_gadget_is_equipped_upgraded_and_removed()
    {
        var id = new GadgetId("VelkarGadgetWebShot");
        Open(cash: 5000, () => _game.Service<IGadgetService>().AddGadget(id))
            .Tap(Key.E).Tap(Key.E)
            .Click(() => Shown<GadgetSelectButtonView>().Single(view => view.GadgetId == id))
            .Click(() => Gadget().EquipButton)
            .Expect("it is worn and the empty slot is gone", () =>
                Hero(Velkar).GadgetSet.IsGadgetEquipped(id) && Shown<GadgetSelectButtonView>().Length == 1)
            .Screenshot("4 gadget")
            .Click(() => Gadget().UpgradeButton)
            .Click(() => Details.UnlockButton)
            .Wait(0.4)
            .Screenshot("5 upgrades")
            .Expect("a double click pays nothing", () => Cash == 5000 && !IsLocked)
            .Tap(Key.Enter)
            .Until("it is upgraded", () => Cash < 5000, within: 2)
            .Tap(Key.Escape)
            .Expect("the dots show it", () => Gadget().ViewModel.UpgradeProgress.CurrentValue.Value == 1)
            .Click(() => Gadget().UnequipButton)
            .Expect("an empty slot comes first", () => !Hero(Velkar).GadgetSet.IsGadgetEquipped(id)
                && Shown<GadgetSelectButtonView>().Single(static view => view.Object.SiblingIndex == 0).GadgetId is null)
            .Click(() => Gadget().EquipButton)
            .Restart(_game)
            .Tap(Key.Tab).Wait(0.3).Tap(Key.E).Tap(Key.E)
            .Expect("it is still worn and upgraded", () =>
                Hero(Velkar).GadgetSet.IsGadgetEquipped(id) && Gadget().ViewModel.UpgradeProgress.CurrentValue.Value == 1)
            .Click(() => Gadget().UnequipButton)
            .Tap(Key.Escape).Wait(0.3)
            .Expect("it has no button", static () => !HasGadgetButton())
            .Tap(Key.Tab).Wait(0.3).Tap(Key.E).Tap(Key.E)
            .Tap(PadButton.DirectionDown).Tap(PadButton.DirectionDown).Tap(PadButton.South).Tap(PadButton.South)
            .Expect("it is worn again, by gamepad", () => Hero(Velkar).GadgetSet.IsGadgetEquipped(id))
            .Tap(PadButton.DirectionUp)
            .Expect("up leads back to the gadgets", static () =>
                Runtime.Current.Ui.Focus!.Object.GetInParents<GadgetSelectButtonView>() is not null)
            .Tap(PadButton.DirectionRight)
            .Expect("right leads to what can be done with them, not up to the tabs", static () =>
                Runtime.Current.Ui.Focus!.Object.GetInParents<GadgetDetailsView>() is not null)
            .Tap(Key.Escape).Wait(0.3)
            .Expect("it has a button", HasGadgetButton)
            .Run();

        static bool HasGadgetButton() => Shown<SkillInputView>().Any(static button => button.Action == SkillFamilies.Gadget);

        static GadgetDetailsView Gadget() => Shown<GadgetDetailsView>().Single();
    }

    [Fact]
    public void An_earned_skin_comes_first_and_is_worn_in_play_while_a_locked_one_tells_its_goal()
    {
        var skin = "";
        Open(cash: 0, () =>
            {
                var unlockers = _game.Service<ICharacterSkinUnlockerSetProvider>().Get().Unlockers;
                var earned = unlockers.OfType<CharacterSkinProgressionRewardUnlocker>().First();
                earned.SetUnlocked();
                skin = earned.CharacterSkinId;
            })
            .Tap(Key.Q)
            .Click(() => Cell(0)).Click(Locked).Wait(0.2)
            .Screenshot("7 skins")
            .Expect("his portrait wears it", () =>
                Portrait(Velkar).ViewModel.Icon.Value == Sprite(Hero(Velkar).CurrentSkin!.CharactersListIconId))
            .Expect("the locked one only shows its tip", () => Locked().Tip.Opacity > 0f && Hero(Velkar).CurrentSkin!.Id == skin)
            .Tap(Key.Escape)
            .Expect("his squad card shows it", () => _game.Service<IWindowProvider>()
                .GetScreen<BattleScreenViewModel>().HeroSquadViewModel.Members
                .Any(card => card.Icon.Value == Sprite(Hero(Velkar).CurrentSkin!.HeroSquadIconId)))
            .Expect("he wears it in the street", () => _game.HasControl && _game.Hero.Animator.SkinTransform!.Name == skin)
            .Restart(_game)
            .Expect("he still wears it", () => _game.Service<IPlayerProvider>().Player!.Animator.SkinTransform!.Name == skin)
            .Run();

        static SkinCellView Cell(int index) => Shown<SkinCellView>().Single(cell => cell.Object.SiblingIndex == index);

        static SkinCellView Locked() => Shown<SkinCellView>().Single(static cell => cell.SkinId == "velkar_punk");
    }

    [Fact]
    public void Bulletins_rest_between_boosts_and_the_last_one_unlocks_the_hero_for_exactly_its_parts()
    {
        _game = new GameDriver { PlaysCampaign = true };
        Open(cash: 0, () => Inventory.AddCharacterParts(new CharacterParts(Quillon, 65)))
            .Click(() => Portrait(Quillon)).Tap(Key.E)
            .Expect("only the details are open", () => Screen.TabButtonViews.Count(static tab => tab.Button.CanBeUsed) == 1)
            .Screenshot("6 locked")
            .Click(() => Screen.CharacterView.BoostButton)
            .Until("the boost is granted", () => Inventory.GetCharacterParts(Quillon).Amount == 85)
            .Expect("it rests", () => !Screen.CharacterView.BoostButton.IsRunning && Screen.CharacterView.AdsTimerLabel.Text != "")
            .Do("set the clock back by a day", () => Rest.AdRefreshTime += TimeSpan.FromDays(1))
            .Click(() => Portrait(Velkar)).Click(() => Portrait(Quillon))
            .Expect("it rests as long as ever", () => Rest.AdRefreshTime - Runtime.Current.Clock.UtcNow <= TimeSpan.FromMinutes(10)
                && Screen.CharacterView.AdsTimerLabel.Text is "10:00" or "9:59")
            .Do("let the rest pass", () => Rest.AdRefreshTime = DateTime.MinValue)
            .Click(() => Portrait(Velkar)).Click(() => Portrait(Quillon))
            .Click(() => Screen.CharacterView.BoostButton)
            .Until("the hero is unlocked", () => Hero(Quillon).IsObtained)
            .Until("the panel says so", () => Screen.CharacterView.ObtainObjects[0].IsActive, within: 4)
            .Expect("the spare parts stay and all tabs are open", () =>
                Inventory.GetCharacterParts(Quillon).Amount == 5 && Screen.TabButtonViews.All(static tab => tab.Button.CanBeUsed))
            .Restart(_game)
            .Expect("the hero was kept", () => Hero(Quillon).IsObtained && Inventory.GetCharacterParts(Quillon).Amount == 5)
            .Run();
    }

    [Fact]
    public void A_hero_whose_parts_are_complete_joins_with_the_next_bulletin()
    {
        _game = new GameDriver { PlaysCampaign = true };
        Open(cash: 0, () => Inventory.AddCharacterParts(new CharacterParts(Quillon, 102)))
            .Click(() => Portrait(Quillon))
            .Screenshot("10 complete")
            .Expect("there are no more than all", () => Screen.CharacterView.Percent.PercentText.Text == "100%")
            .Click(() => Screen.CharacterView.BoostButton)
            .Until("he has joined", () => Hero(Quillon).IsOwned)
            .Until("the panel says so", () => Screen.CharacterView.ObtainObjects[0].IsActive, within: 4)
            .Screenshot("11 hired")
            .Run();
    }

    [Fact]
    public void Every_hero_shows_all_its_tabs_and_skills_without_an_error() =>
        Open(cash: 0, () => _game.Service<ICharacterProvider>().GetAll().Where(static hero => !hero.IsObtained).ToList()
                .ForEach(hero => _game.Hire(hero.Id)))
            .Do("look at everything", () =>
            {
                foreach (var portrait in Shown<CharacterSelectButtonView>())
                {
                    portrait.SelectButton!.Click();
                    Screen.SelectTab(TabButtonView.TabType.Skills);
                    var nodes = Shown<SkillView>();
                    Assert.NotEmpty(nodes);
                    Assert.Distinct(nodes.Select(static node => node.SkillId));
                    Assert.Distinct(nodes.Select(static node => node.Object.Require<Element>().AnchoredPosition));
                    Array.ForEach(nodes, static node => node.Button.Click());
                    Screen.SelectTab(TabButtonView.TabType.Skins);
                }
            })
            .Wait(0.5)
            .Run();

    [Fact]
    public void Skins_are_bought_for_cash_and_for_a_bulletin()
    {
        CharacterSkinId forCash = new("velkar_box_head"), forBulletin = new("tolvark_gold");
        CharacterId tolvark = new("Tolvark");
        Open(cash: 1499, () => _game.Hire(tolvark))
            .Tap(Key.Q)
            .Screenshot("8 prices")
            .Click(() => Cell(forCash)).Wait(0.3)
            .Expect("too little cash opens the shop", static () => Shown<CashShopPopupView>().Length == 1)
            .Tap(Key.Escape)
            .Do("earn the rest", () => Inventory.AddCash(new Cash(1)))
            .Click(() => Cell(forCash))
            .Expect("it is paid and worn", () => Cash == 0 && Hero(Velkar).CurrentSkin!.Id == forCash)
            .Click(() => Portrait(tolvark)).Wait(0.2)
            .Screenshot("8 bulletin")
            .Do("move the focus to his suit", () => Cell(forBulletin).Button.Focus())
            .Tap(PadButton.South)
            .Until("the bulletin pays for it", () => Hero(tolvark).CurrentSkin!.Id == forBulletin)
            .Run();

        static SkinCellView Cell(CharacterSkinId skin) => Shown<SkinCellView>().Single(cell => cell.SkinId == skin);
    }

    [Fact]
    public void A_gadget_without_upgrades_offers_none_and_a_track_hero_leads_to_the_tracks()
    {
        var id = new GadgetId("VelkarGadgetBrassKnuckles");
        _game = new GameDriver { PlaysCampaign = true };
        _game.Starting = () =>
        {
            var main = Config.GadgetSet.Single(gadget => gadget.Id == id).DefaultSkills[0];
            Config.GadgetSkillSet.RemoveAll(skill => skill.GadgetId == id && skill.Id != main);
            Config.GadgetSkillSet.Single(skill => skill.Id == main).UnlockSkills.Clear();
            Config.DistrictProgressionSet[1].Levels[2].MainRewardContent = new(new CharacterContent(Quillon, 1), Rarity.Common);
        };
        Open(cash: 0, () => Equip(id))
            .Tap(Key.E).Tap(Key.E)
            .Expect("there is no button to upgrade it", static () => !Shown<GadgetDetailsView>().Single().UpgradeButton.IsRunning)
            .Do("list Quillon as a track's reward", List)
            .Click(() => Portrait(Quillon))
            .Screenshot("9 track hero")
            .Expect("the missing levels are told", static () => Screen.CharacterView.ProgressionCounter.Text == "0/3")
            .Click(static () => Screen.CharacterView.ProgressionButton)
            .Until("the first district's track is open", static () =>
                Shown<DistrictProgressionView>() is [var track]
                && track.ViewModel.SelectedDistrictId.Value == DistrictId.Business && !IsLocked)
            .Tap(Key.Escape)
            .Expect("play goes on", () => _game.HasControl && Runtime.Current.Clock.TimeScale == 1f)
            .Do("open the hero's district", () => _game.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel =
                Config.DistrictProgressionSet[1].CampaignLevelRequiredForUnlock)
            .Tap(Key.Tab).Wait(0.3)
            .Do("list him again", List)
            .Click(() => Portrait(Quillon))
            .Click(static () => Screen.CharacterView.ProgressionButton)
            .Until("its own track is open", static () =>
                Shown<DistrictProgressionView>() is [var track] && track.ViewModel.SelectedDistrictId.Value == DistrictId.Chinatown)
            .Run();

        void List() => Portrait(Quillon).ViewModel.ButtonType.Value = CharacterSelectButtonType.AvailableForDiscoveryInProgression;
    }

    [Fact]
    public void A_purchase_as_the_details_slide_away_does_not_lock_the_screen() => Open(cash: 9999)
        .Tap(Key.E).Click(() => Node("AirCombo")).Wait(0.5)
        .Tap(Key.Escape).Click(() => Details.UnlockButton).Wait(3)
        .Expect("the keys work", () => !IsLocked && Cash == 9999)
        .Run();

    [Fact]
    public void A_tab_key_during_the_slide_of_the_details_does_not_lose_the_tabs() => Open(cash: 0)
        .Tap(Key.E).Click(() => Node("AirCombo")).Tap(Key.E).Wait(0.5)
        .Expect("the details stay", static () => Shown<SkillDetailsView>().Length == 1)
        .Tap(Key.Escape).Tap(Key.E).Wait(0.5)
        .Expect("the tabs work again", static () => Screen.ViewModel.CurrentTabType.Value == TabButtonView.TabType.Gadgets)
        .Run();

    [Fact]
    public void Fifty_openings_reuse_their_textures_and_leave_no_object_behind()
    {
        var (textures, objects) = (new HashSet<Texture>(), new List<int>());
        var scenario = Open(cash: 0);
        for (var i = 0; i < 50; i++)
        {
            scenario.Do("look", () => textures.UnionWith(Runtime.Current.Cameras.OffscreenCameras.Select(camera => camera.RenderTarget!)))
                .Do("close", static () => Screen.BackButton.Click())
                .Do("open", () => _game.Service<IUINavigator>().Show<SkillsScreenViewModel>())
                .Do("count", () => objects.Add(Shown<Component>().Length));
        }

        scenario.Do("compare", () =>
        {
            Assert.Equal(2, textures.Count);
            Assert.InRange(objects[^1], 0, objects[0] + 20);
        }).Run();
    }

    [Theory]
    [InlineData(SystemLanguage.English)]
    [InlineData(SystemLanguage.Russian)]
    public void Every_text_of_every_tab_and_skill_fits(SystemLanguage language)
    {
        var scenario = Open(cash: 0, () =>
        {
            _game.Service<LanguageController>().SetLanguage(language);
            foreach (var gadget in Config.GadgetSet.Where(static gadget => gadget.CharacterId == Velkar))
            {
                Equip(gadget.Id);
            }
        });
        foreach (var tab in Enum.GetValues<TabButtonView.TabType>())
        {
            scenario.Screenshot($"{language} {tab}").Do($"the texts of {tab} fit", static () => AssertTextsFit(Screen)).Tap(Key.E);
        }

        scenario.Tap(Key.E).Click(() => Node("AirCombo")).Wait(0.5).Screenshot($"{language} skill");
        var next = 0;
        scenario.Until("all skills fit", () =>
        {
            AssertTextsFit(Screen);
            Shown<SkillView>().ElementAtOrDefault(next)?.Button.Click();
            return next++ == Shown<SkillView>().Length;
        }).Run();
    }

    [Fact]
    public void The_cash_stays_in_the_header_on_a_screen_of_any_shape()
    {
        var scenario = Open(cash: 0);
        foreach (var size in new Vector2[] { new(1920f, 1080f), new(1920f, 1440f), new(2560f, 1080f) })
        {
            scenario.Do($"set the screen to {size}", () => Runtime.Current.Ui.ScreenSize = size).Wait(0.1)
                .Expect("it is level with the way back, at the other end", static () => Vector2.Distance(
                    CenterOf(Shown<CashPopupView>().Single().CashShopButton), CenterOf(Screen.BackButton) + new Vector2(1740f, 0f)) < 1f);
        }

        // A window would set the screen's size itself.
        scenario.Play();
    }

    private static SkillView Node(string skill) => Shown<SkillView>().Single(node => node.SkillId == skill);

    private static CharacterSelectButtonView Portrait(CharacterId hero) =>
        Shown<CharacterSelectButtonView>().Single(view => view.CharacterId == hero);

    private Sprite Sprite(SpriteAssetId id) => _game.Service<IAssetDatabase>().GetSprite(id);

    private Character Hero(CharacterId id) => _game.Service<ICharacterProvider>().Get(id);

    private void Equip(GadgetId id)
    {
        _game.Service<IGadgetService>().AddGadget(id);
        _game.Service<IGadgetService>().ForceEquipGadget(id);
    }

    private Scenario Open(int cash, Action? prepare = null) => _game.Begin("hero screen")
        .Do("prepare the saved game", () =>
        {
            Inventory.GetCash().Subtract(new Cash(Cash));
            Inventory.AddCash(new Cash(cash));
            _game.Service<IInventoryDecorator>().Reset();
            prepare?.Invoke();
        })
        .Tap(Key.Tab)
        .Wait(0.3);
}
