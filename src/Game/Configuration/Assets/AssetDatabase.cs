using System.Diagnostics.CodeAnalysis;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Configuration.Assets;

/// <inheritdoc cref="IAssetDatabase"/>
/// <remarks>The lists are read once, when the game starts; what is added later is not found.</remarks>
public sealed class AssetDatabase : IAssetDatabase, IInitialize
{
    private Dictionary<VideoClipAssetId, ITemplate> _videoAssetsIndex = [];
    private Dictionary<SpriteAssetId, Sprite> _spriteAssetsIndex = [];
    private Dictionary<GameObjectAssetId, ITemplate> _gameObjectAssetsIndex = [];
    private Dictionary<ConfigurationAssetId, object> _configurationsIndex = [];

    public List<VideoClipAsset> VideoAssetSet { get; set; } = [];

    public List<SpriteAsset> SpriteAssetSet { get; set; } = [];

    public List<GameObjectAsset> GameObjectAssetSet { get; set; } = [];

    public List<ConfigurationAsset> ConfigurationAssetSet { get; set; } = [];

    public void Initialize()
    {
        _videoAssetsIndex = VideoAssetSet.ToDictionary(asset => asset.Id, asset => asset.Video);
        _spriteAssetsIndex = SpriteAssetSet.ToDictionary(asset => asset.Id, asset => asset.Sprite);
        _gameObjectAssetsIndex = GameObjectAssetSet.ToDictionary(asset => asset.Id, asset => asset.GameObject);
        _configurationsIndex = ConfigurationAssetSet.ToDictionary(asset => asset.Id, asset => asset.Configuration);
    }

    public ITemplate GetVideoClip(VideoClipAssetId assetId)
    {
        AssertUtils.NotEmpty(assetId, nameof(assetId));
        return _videoAssetsIndex.GetValueOrDefault(assetId) ?? throw NotFound(nameof(VideoClipAsset), assetId);
    }

    public Sprite GetSprite(SpriteAssetId assetId) =>
        TryGetSprite(assetId, out var sprite) ? sprite : throw NotFound(nameof(SpriteAsset), assetId);

    public bool TryGetSprite(SpriteAssetId? assetId, [NotNullWhen(true)] out Sprite? sprite)
    {
        sprite = assetId is null ? null : _spriteAssetsIndex.GetValueOrDefault(assetId);
        return sprite is not null;
    }

    public ITemplate GetGameObject(GameObjectAssetId assetId)
    {
        AssertUtils.NotEmpty(assetId, nameof(assetId));
        return _gameObjectAssetsIndex.GetValueOrDefault(assetId) ?? throw NotFound(nameof(GameObjectAsset), assetId);
    }

    public T GetConfigurationAsset<T>(ConfigurationAssetId assetId)
        where T : class
    {
        AssertUtils.NotEmpty(assetId, nameof(assetId));

        var configuration = _configurationsIndex.GetValueOrDefault(assetId) ?? throw NotFound(nameof(ConfigurationAsset), assetId);
        return configuration as T
            ?? throw new ConfigurationException($"{nameof(ConfigurationAsset)} with id {assetId} is not of type {typeof(T)}");
    }

    private static ConfigurationException NotFound(string kind, string? id) => new($"Can't find {kind} with id {id}");
}
