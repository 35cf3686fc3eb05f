using System.Globalization;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Rewards.Results;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Rewards.SkillChoice;

/// <summary>Shows the mission's cash beside the cards of the offered skills.</summary>
public sealed class LevelRewardsSkillsView : LevelRewardsView<LevelRewardsSkillsViewModel>
{
    private readonly List<LevelRewardsSkillView> _skillViews = [];

    public required Button WatchAdButton { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    public required SceneObject ContentParent { get; init; }

    public required Label MissionReward { get; init; }

    public required Element MissionRewardRoot { get; init; }

    public required Element BonusCashRoot { get; init; }

    public required Label CashMultiplierLabel { get; init; }

    public bool IsCloseButtonEnabled
    {
        set => CloseButton.Object.IsActive = value;
    }

    public bool ShowSkills
    {
        set => ContentParent.IsActive = value;
    }

    public bool ShowRewardMultiplier
    {
        set => BonusCashRoot.Object.IsActive = value;
    }

    public int CashMultiplier
    {
        set => CashMultiplierLabel.Text = string.Create(CultureInfo.InvariantCulture, $"X{value}");
    }

    public int LevelRewardAmount
    {
        set => MissionReward.Text = value.ToString(CultureInfo.InvariantCulture);
    }

    public void ClearSkills()
    {
        _skillViews.ForEach(static view => view.Object.Destroy());
        _skillViews.Clear();
    }

    protected override void OnBind()
    {
        base.OnBind();
        ViewModel.RewardTransform.Value = MissionRewardRoot;
        ViewModel.BonusRewardTransform.Value = BonusCashRoot;
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        WatchAdButton.Clicked += ViewModel.WatchAd.Execute;
        Disposables.Add(ViewModel.Skills.Added.Subscribe(added =>
            _skillViews.Add((LevelRewardsSkillView)ComponentFactory.Build(added.Value, ContentParent, useDi: true))));
    }

    // The coins' start is known only after the first layout.
    protected override void OnEnabled() => this.WaitEndOfFrameAndStart(ViewModel.CollectMissionReward.Execute);
}
