/*
 * Builds a view for each case that is added to the view model and keeps these views in _caseViews.
 * It listens to additions only, so emptying the collection removes nothing from the screen;
 * ClearCases has to be run as well. The close button is hidden when the window is enabled and
 * returns through ShowCloseButton.
 */
using System.Globalization;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Rewards.Results;

namespace Skyline.Ui.Rewards.Cases;

/// <summary>Shows the cases; the way on appears with the first pick.</summary>
public sealed class LevelRewardsCasesView : LevelRewardsView<LevelRewardsCasesViewModel>
{
    private readonly List<LevelRewardsCaseView> _caseViews = [];

    public required Label BestRewardValue { get; init; }

    public required LocalizedCanvasTextController Title { get; init; }

    public required string CaseFrase { get; init; }

    public required string ChestFrase { get; init; }

    public required SceneObject Content { get; init; }

    public bool IsBoss
    {
        set => Title.SetKey(value ? ChestFrase : CaseFrase);
    }

    public int BestCaseReward
    {
        set => BestRewardValue.Text = value.ToString(CultureInfo.InvariantCulture);
    }

    public void ShowCloseButton() => CloseButton.Object.IsActive = true;

    public void ClearCases()
    {
        // Destroys the objects before the list is emptied, since the list is the only hold this
        // view has on them.
        _caseViews.ForEach(static view => view.Object.Destroy());
        _caseViews.Clear();
    }

    protected override void OnBind()
    {
        base.OnBind();
        Disposables.Add(ViewModel.Cases.Added.Subscribe(added => AddCase(added.Value)));
    }

    protected override void OnEnabled() => CloseButton.Object.IsActive = false;

    private void AddCase(LevelRewardsCaseViewModel item)
    {
        _caseViews.Add((LevelRewardsCaseView)ComponentFactory.Build(item, Content, useDi: true));
        // Repeated for each addition, which leaves the focus on the first case however many
        // follow.
        _caseViews[0].OpenButton.Focus();
    }
}
