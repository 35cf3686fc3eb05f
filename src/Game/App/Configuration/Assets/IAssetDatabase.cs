using System.Diagnostics.CodeAnalysis;
using Skyline.Engine.Scenes;
using Skyline.Engine.Windows;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.App.Configuration.Assets;

/// <summary>Finds films, sprites, templates and configuration assets by their typed ids.</summary>
public interface IAssetDatabase
{
    /// <summary>The short scene that plays as a film.</summary>
    ITemplate GetVideoClip(VideoClipAssetId assetId);

    Sprite GetSprite(SpriteAssetId assetId);

    bool TryGetSprite(SpriteAssetId? assetId, [NotNullWhen(true)] out Sprite? sprite);

    ITemplate GetGameObject(GameObjectAssetId assetId);

    T GetConfigurationAsset<T>(ConfigurationAssetId assetId)
        where T : class;
}
