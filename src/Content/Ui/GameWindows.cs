using Skyline.Content.Ui.Cutscenes;
using Skyline.Content.Ui.Dialogue;
using Skyline.Content.Ui.Heroes;
using Skyline.Content.Ui.Hud.Bars;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Content.Ui.Hud.Combat;
using Skyline.Content.Ui.Hud.Markers;
using Skyline.Content.Ui.Hud.Missions;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Offers;
using Skyline.Content.Ui.Progression;
using Skyline.Content.Ui.Rewards;
using Skyline.Content.Ui.Settings;
using Skyline.Content.Ui.Shop;
using Skyline.Content.Ui.SideMissions;
using Skyline.Content.Ui.Startup;
using Skyline.Content.Ui.Tutorials;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Content.Ui;

/// <summary>The templates of all windows of the game, joined from the lists of its areas.</summary>
public sealed class GameWindows
{
    public GameWindows(UiKit kit)
    {
        WindowList[] areas =
        [
            StartupWindows.Create(kit),

            // The game runs while the camera is adjusted, so the knocked out player's choice may open over it.
            SettingsWindows.Create(kit),
            BattleWindows.Create(kit),

            // A number that flies past a health bar doesn't hide it.
            CombatMessageWindows.Create(kit),
            HealthBarWindows.Create(kit),
            MissionProgressWindows.Create(kit),
            IndicatorWindows.Create(kit),
            ComboWindows.Create(kit),
            QuickTimeWindows.Create(kit),
            HeroWindows.Create(kit),
            ProgressionWindows.Create(kit),
            OfferWindows.Create(kit),
            DialogueWindows.Create(kit),
            CutsceneWindows.Create(kit),
            RewardWindows.Create(kit),
            ShopWindows.Create(kit),
            SideMissionWindows.Create(kit),
            TutorialWindows.Create(kit),
        ];
        Screens = new ScreensConfig(areas.SelectMany(area => area.Screens));
        Popups = new PopupsConfig(areas.SelectMany(area => area.Popups).OrderBy(popup => popup.Layer).Select(popup => popup.Template));
        Components = new ComponentsConfig(areas.SelectMany(area => area.Components));
    }

    public ScreensConfig Screens { get; }

    public PopupsConfig Popups { get; }

    public ComponentsConfig Components { get; }
}
