/*
 * Turns a district's rewards into cells of the track's view model and keeps their look and state
 * up to date. Rebuild empties the track and ends in Refresh, which adds the cells that are missing
 * and updates those that exist, so Refresh alone is enough after a change within the same
 * district. A pick on a cell goes to the collector. Hero rewards also get a stand that draws into
 * a texture shared with the cell; the stands stay in _stands until Close. Blink and Close share
 * _blinkRun, a counter that tells a running shine whether it is still the current one.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Tasks;
using Skyline.Engine.Rendering;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Districts;
using Skyline.Presentation.Stands;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Progression.Rewards;

namespace Skyline.Ui.Progression.Track;

/// <summary>Fills the reward track, with a stand for each hero on it, and collects the reward that the player picks.</summary>
public sealed class RewardTrackPresenter(
    TaskPump tasks,
    IAssetDatabase assets,
    IDistrictProgressionService progressionService,
    IContentItemViewModelFactory itemFactory,
    IProgressionRewardUnitStandFactory standFactory,
    RewardModels models,
    ProgressionRewardCollector collector)
{
    private const double BlinkInterval = 0.05;

    private readonly List<IProgressionRewardUnitStand> _stands = [];
    private int _blinkRun;

    /// <summary>
    /// The order of the tests matters. With currentRewardLevel 3 and level 5, reward 2 is
    /// collected, 3 can be collected, 4 and 5 are reached but have to wait for 3, and 6 is out of
    /// reach. With currentRewardLevel 6 and level 5, reward 6 is still Unavailable, because the
    /// level is tested first.
    /// </summary>
    public static DistrictProgressionRewardState GetState(int rewardLevel, int currentRewardLevel, int level) =>
        rewardLevel < currentRewardLevel ? DistrictProgressionRewardState.Collected
        : level < rewardLevel ? DistrictProgressionRewardState.Unavailable
        : rewardLevel == currentRewardLevel ? DistrictProgressionRewardState.AvailableForCollect
        : DistrictProgressionRewardState.UnavailableForCollect;

    public void Rebuild(DistrictProgressionRewardsViewModel track, DistrictProgression progression)
    {
        // Comes first, so that no shine goes on over removed cells and the new stands are counted
        // from 0 again.
        Close();
        while (track.Items.Count > 0)
        {
            // Removing from the end leaves the indexes of the remaining items unchanged.
            track.Items.RemoveAt(track.Items.Count - 1);
        }

        // Clears the pinned index while the track is empty; it would otherwise point into the old
        // items.
        track.ResetSettings.Execute();
        Refresh(track, progression);
    }

    public void Refresh(DistrictProgressionRewardsViewModel track, DistrictProgression progression)
    {
        foreach (var reward in progressionService.GetAllRewards(progression.DistrictId))
        {
            // Cells are matched by level, so each level may have only one reward in a district.
            var cell = track.Items.FirstOrDefault(item => item.RewardLevel.Value == reward.Level) ?? AddCell(track, progression, reward);
            var state = GetState(reward.Level, progression.CurrentRewardLevel, progression.LevelInfo.Level);
            ShowContent(cell, reward);
            ShowFrame(cell, progression.ViewInfo, isActive: state == DistrictProgressionRewardState.AvailableForCollect);
            // Set after the images, so that whatever reacts to the state finds the cell already
            // filled.
            cell.RewardState.Value = state;
        }
    }

    /// <summary>Runs a shine along the track, in place of one that is still running.</summary>
    public void Blink(DistrictProgressionRewardsViewModel track) => tasks.Run(RunBlink([.. track.Items]), "Blinking the reward track");

    /// <summary>Stops the shine and releases the stands.</summary>
    public void Close()
    {
        _blinkRun++;
        _stands.ForEach(static stand => stand.Kill());
        _stands.Clear();
    }

    /// <summary>
    /// Works on a copy of the items, so a rebuild during a delay can't disturb the loop. Twenty
    /// cells take about one second.
    /// </summary>
    private async Task RunBlink(DistrictProgressionBaseRewardViewModel[] cells)
    {
        var run = ++_blinkRun;
        foreach (var cell in cells)
        {
            await tasks.RealDelay(BlinkInterval);
            // If this run is 4 and another Blink or Close raises the counter to 5, the shine ends
            // here before it touches another cell.
            if (run != _blinkRun)
            {
                return;
            }

            cell.PlayBlinkAnimation.Execute();
        }
    }

    private DistrictProgressionBaseRewardViewModel AddCell(
        DistrictProgressionRewardsViewModel track, DistrictProgression progression, ProgressionReward reward)
    {
        DistrictProgressionBaseRewardViewModel cell =
            reward.IsHighlighted ? CreateHighlight(progression.UnitStandInfo, reward) : new DistrictProgressionRewardViewModel();
        cell.RewardLevel.Value = reward.Level;
        cell.IsHighlighted.Value = reward.IsHighlighted;
        // The listener captures this progression, and a cell that Refresh reuses keeps it.
        // Changing to another district therefore needs Rebuild.
        cell.TryGetReward.AddListener(picked => collector.Collect(progression, picked.WatchAdButton));
        // Added only after level and highlight are set, since adding makes the cell visible to the
        // track's view.
        track.Items.Add(cell);
        return cell;
    }

    /// <summary>
    /// Only a hero gets a stand and a texture; other great rewards return a plain highlight cell.
    /// The stand info needs an entry for the reward's level, otherwise First throws.
    /// </summary>
    private DistrictProgressionHighlightRewardViewModel CreateHighlight(IProgressionUnitStandInfo standInfo, ProgressionReward reward)
    {
        var cell = new DistrictProgressionHighlightRewardViewModel();
        if (reward.RewardContent!.Content is CharacterContent hero)
        {
            var (preset, skin) = models.GetModel(hero.CharacterId);
            var texture = new Texture("Reward stand", (int)standInfo.RenderTextureSize.X, (int)standInfo.RenderTextureSize.Y);
            var stand = standFactory.Spawn(standInfo.PrefabId, standInfo.UnitStandVisualInfo.First(info => info.Level == reward.Level));
            stand.SetCharacter(preset, skin);
            stand.SetRenderTexture(texture);
            // Uses the count before the stand is added, so the first hero stands at 0 and the next
            // at 1.
            stand.SetPositionByOrder(_stands.Count);
            _stands.Add(stand);
            cell.EnableHighlightType.Value = true;
            cell.RenderTexture.Value = texture;
        }

        return cell;
    }

    private void ShowContent(DistrictProgressionBaseRewardViewModel cell, ProgressionReward reward)
    {
        var content = reward.RewardContent!.Content;
        var item = itemFactory.CreateItemViewModel(content);
        cell.SetRewardImage.Execute(item.IconSprite.Value, content is CharacterContent or CharacterSkinProgressionRewardContent);
        cell.RewardAmount.SetAndNotify(item.Amount.Value);
        cell.RewardLabel.SetAndNotify(reward.LocalizedRewardLabelKey);
        cell.HasAds.Value = reward.IsAdWatch;
        cell.RewardItemIconScale.Value = reward.RewardItemIconScale;
    }

    /// <summary>
    /// The collectable cell wears the active background and border whichever kind it is. The kind
    /// decides those two only for the other cells, but it picks the disabled background for all of
    /// them. Glow and lock are common to both kinds.
    /// </summary>
    private void ShowFrame(DistrictProgressionBaseRewardViewModel cell, IDistrictProgressionViewInfo look, bool isActive)
    {
        var (background, border, disabled) = cell.IsHighlighted.Value
            ? (look.HighlightRewardBgSpriteId, look.HighlightRewardBorderSpriteId, look.HighlightDisableRewardBgSpriteId)
            : (look.DefaultRewardBgSpriteId, look.DefaultRewardBorderSpriteId, look.DefaultDisableRewardBgSpriteId);
        cell.RewardBg.Value = assets.GetSprite(isActive ? look.ActiveRewardBgSpriteId : background);
        cell.RewardBorder.Value = assets.GetSprite(isActive ? look.ActiveRewardBorderSpriteId : border);
        cell.RewardGlow.Value = assets.GetSprite(look.ActiveRewardGlowSpriteId);
        cell.DisableBg.Value = assets.GetSprite(disabled);
        cell.LockImage.Value = assets.GetSprite(look.LockSpriteId);
    }
}
