using System.Diagnostics.CodeAnalysis;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Configuration.Assets;

/// <summary>Finds video clips, sprites, templates and configuration assets by their typed ids.</summary>
public interface IAssetDatabase
{
    /// <summary>The template of the short scene that stands in for the video clip.</summary>
    ITemplate GetVideoClip(VideoClipAssetId assetId);

    Sprite GetSprite(SpriteAssetId assetId);

    bool TryGetSprite(SpriteAssetId? assetId, [NotNullWhen(true)] out Sprite? sprite);

    ITemplate GetGameObject(GameObjectAssetId assetId);

    T GetConfigurationAsset<T>(ConfigurationAssetId assetId)
        where T : class;
}
