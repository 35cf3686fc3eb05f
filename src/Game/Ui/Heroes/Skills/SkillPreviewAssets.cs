/*
 * Resolves the optional preview ids of a skill: a null or empty id gives null without asking the
 * asset database, so callers can assign the result directly.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>Looks up a skill's previews, which are optional.</summary>
public static class SkillPreviewAssets
{
    public static Sprite? FindPreviewImage(this IAssetDatabase assets, SpriteAssetId? id) =>
        string.IsNullOrEmpty(id) ? null : assets.GetSprite(id!);

    public static ITemplate? FindPreviewVideo(this IAssetDatabase assets, VideoClipAssetId? id) =>
        string.IsNullOrEmpty(id) ? null : assets.GetVideoClip(id!);
}
