/*
 * Displays one node and reports clicks on it. On binding it registers itself in its view model,
 * which is how SkillTreeView gets from a node to its view to place and link it. A click passes the
 * view itself on, so that the details can later animate this node. The node colours the links to
 * its children by its own level.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>One node of a skill tree, with the links that start at it.</summary>
public sealed class SkillView : ComponentViewBase<SkillViewModel>
{
    private readonly List<Graphic> _skillLinks = [];

    public required Button Button { get; init; }

    public required SceneObject ActiveSkillFrame { get; init; }

    /// <summary>The selection frame of an obtained skill.</summary>
    public required SceneObject ActiveSkillFrameBig { get; init; }

    /// <summary>Fills up while the skill is being bought.</summary>
    public required Image SkillLevelUpBackground { get; init; }

    public required UiAnimator SkillLevelUpAnimation { get; init; }

    public required SceneObject SkillUpgradeIndicator { get; init; }

    public required SkillIconView SkillIconView { get; init; }

    public required Color UnavailableSkillLinkColor { get; init; }

    public required Color AvailableSkillLinkColor { get; init; }

    /// <summary>
    /// Set through binding; the mediator finds the clicked skill by it.
    /// </summary>
    public string SkillId { get; set; } = "";

    public bool CanUpgradeSkill
    {
        set => SkillUpgradeIndicator.IsActive = value;
    }

    public bool IsMaxLevel
    {
        set => SetLinksColor(value);
    }

    public bool IsSelected
    {
        set
        {
            // IsObtained is read only when this setter runs. After a purchase the setter has to
            // run again to swap the small frame for the big one, as SkillDetailsView does.
            ActiveSkillFrame.IsActive = value && !ViewModel.IsObtained.Value;
            ActiveSkillFrameBig.IsActive = value && ViewModel.IsObtained.Value;
        }
    }

    public void PlayLevelUpAnimation() => SkillLevelUpAnimation.Play();

    public void AddSkillLink(Graphic link)
    {
        _skillLinks.Add(link);
        // Links are added after the node was bound, so a new one has to be given the current
        // colour here.
        SetLinksColor(ViewModel.IsMaxLevel.Value);
    }

    protected override void OnBind()
    {
        SkillIconView.Bind(ViewModel.SkillIconViewModel);
        ViewModel.SceneObject.Value = Object;
        ViewModel.View.Value = this;
        Button.Clicked += () => ViewModel.Select.Execute(this);
    }

    protected override void OnEnabled()
    {
        SkillLevelUpAnimation.Rewind();
        SkillLevelUpAnimation.Sample();
    }

    private void SetLinksColor(bool isLit) =>
        _skillLinks.ForEach(link => link.Color = isLit ? AvailableSkillLinkColor : UnavailableSkillLinkColor);
}
