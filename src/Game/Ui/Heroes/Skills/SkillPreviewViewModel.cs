/*
 * Holds what a preview of an offered skill shows. Fill copies the texts and assets of one skill
 * into the bound properties and into a nested icon model, which SkillPreviewView binds to its own
 * icon view. The same instance can be filled again for another skill.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Metagame.Features.Skills;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>A skill as it is offered: its icon, name and preview.</summary>
public sealed class SkillPreviewViewModel : ComponentViewModelBase
{
    public IReactiveProperty<string?> SkillId { get; } = new ReactiveProperty<string?>();

    /// <summary>A phrase key.</summary>
    [DataBinding("SkillName")]
    public IReactiveProperty<string?> SkillName { get; } = new ReactiveProperty<string?>();

    /// <inheritdoc cref="SkillName"/>
    [DataBinding("SkillDescription")]
    public IReactiveProperty<string?> SkillDescription { get; } = new ReactiveProperty<string?>();

    [DataBinding("SkillPreviewImage")]
    public IReactiveProperty<Sprite?> SkillPreviewImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("SkillPreviewVideoClip")]
    public IReactiveProperty<ITemplate?> SkillPreviewVideoClip { get; } = new ReactiveProperty<ITemplate?>();

    public SkillIconViewModel SkillIconViewModel { get; } = new();

    public void Fill(Skill skill, IAssetDatabase assetDatabase)
    {
        SkillId.Value = skill.Id;
        SkillName.Value = skill.LocalizedNameKey;
        SkillDescription.Value = skill.LocalizedDescriptionKey;
        SkillIconViewModel.Icon.Value = assetDatabase.GetSprite(skill.IconId);
        // A fixed state: the icon gets the look of a purchasable skill, whatever the player's
        // progress is.
        SkillIconViewModel.SkillState.Value = SkillIconViewModel.SkillUpgradeState.CanUpgrade;
        // Set before the clip, because the view's image setter activates a non-null image, which
        // would cover a video that had already started.
        SkillPreviewImage.Value = assetDatabase.FindPreviewImage(skill.PreviewIconId);

        // Also for the same clip: only a playing video hides the image again.
        SkillPreviewVideoClip.SetAndNotify(assetDatabase.FindPreviewVideo(skill.VideoClipId));
    }
}
