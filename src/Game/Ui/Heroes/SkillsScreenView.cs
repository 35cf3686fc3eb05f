using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Gadgets;
using Skyline.Ui.Heroes.Preview;
using Skyline.Ui.Heroes.Skills;
using Skyline.Ui.Heroes.Skins;
using TabState = Skyline.Ui.Heroes.TabButtonView.TabState;
using TabType = Skyline.Ui.Heroes.TabButtonView.TabType;

namespace Skyline.Ui.Heroes;

/// <summary>The hero screen's frame: its back button, its tabs and the views behind them.</summary>
public sealed class SkillsScreenView : ScreenViewBase<SkillsScreenViewModel>
{
    public required Button BackButton { get; init; }

    public required Button PreviousTabButton { get; init; }

    public required Button NextTabButton { get; init; }

    public required PreviewCharacterView CharacterView { get; init; }

    public required CharacterSelectView CharacterSetView { get; init; }

    public required SkillTreeView CharacterSkillTreeView { get; init; }

    public required GadgetSelectView GadgetSelectView { get; init; }

    public required SkinsSelectView SkinSelectView { get; init; }

    public required IReadOnlyList<TabButtonView> TabButtonViews { get; init; }

    /// <summary>Tells that the hero is a district's reward.</summary>
    public required SceneObject UnlockLabel { get; init; }

    public override void Show(Action? completeAction)
    {
        base.Show(completeAction);
        foreach (var tab in TabButtonViews)
        {
            tab.State = tab.Type == TabType.Details ? TabState.Selected : TabState.Available;
        }

        TabButtonViews[0].Button.Focus();
    }

    public void SelectTab(TabType type)
    {
        ViewModel.CurrentTabType.Value = type;
        foreach (var tab in TabButtonViews.Where(tab => tab.Type != type && tab.State != TabState.Locked))
        {
            tab.State = TabState.Available;
        }

        TabButtonViews.First(tab => tab.Type == type).State = TabState.Selected;
        ViewModel.PreviewCharacterViewModel.MakeCharacterVisible.Execute(type != TabType.Skills);
    }

    public void EnableTab(bool enable)
    {
        foreach (var tab in TabButtonViews.Where(static tab => tab.Type != TabType.Details))
        {
            tab.State = enable ? TabState.Available : TabState.Locked;
        }

        if (enable)
        {
            SelectTab(ViewModel.CurrentTabType.Value);
        }
    }

    public void HasUpgrades(bool hasUpgrades, TabType tabType) =>
        TabButtonViews.FirstOrDefault(tab => tab.Type == tabType)?.SetUpgradeIndicatorEnable(hasUpgrades);

    public void ShowUnlockLabel(string characterId) => UnlockLabel.IsActive = true;

    public void DisableUnlockLabels() => UnlockLabel.IsActive = false;

    protected override void OnBind()
    {
        CharacterView.Bind(ViewModel.PreviewCharacterViewModel);
        CharacterSetView.Bind(ViewModel.CharacterSelectViewModel);
        CharacterSkillTreeView.Bind(ViewModel.CharacterSkillTreeViewModel);
        GadgetSelectView.Bind(ViewModel.GadgetSelectViewModel);
        SkinSelectView.Bind(ViewModel.SkinsSelectViewModel);
        BackButton.Clicked += ViewModel.Back.Execute;
        PreviousTabButton.Clicked += () => StepTab(-1);
        NextTabButton.Clicked += () => StepTab(1);
        foreach (var tab in TabButtonViews)
        {
            tab.Selected += OnTabClicked;
        }
    }

    private void StepTab(int step)
    {
        var current = (int)TabButtonViews.First(static tab => tab.State == TabState.Selected).Type;
        var next = TabButtonViews[(current + step + TabButtonViews.Count) % TabButtonViews.Count].Button;
        if (next.CanBeUsed)
        {
            next.Focus();
            next.Click();
        }
    }

    private void OnTabClicked(TabButtonView tab)
    {
        SelectTab(tab.Type);
        if (tab.Type == TabType.Gadgets)
        {
            ViewModel.GadgetOpened.Execute();
        }
        else if (tab.Type == TabType.Skins)
        {
            ViewModel.SkinOpened.Execute();
        }
    }
}
