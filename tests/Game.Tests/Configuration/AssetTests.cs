using System.Numerics;
using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Content.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Configuration;

namespace Skyline.Tests.Configuration;

public class AssetTests
{
    private readonly AssetDatabase _assets = new()
    {
        SpriteAssetSet = [new(new("icon"), new PlainSprite())],
        GameObjectAssetSet = [new(new("stand"), new Template<Pedestal>("stand", () => new SceneObject("stand")))],
        ConfigurationAssetSet = [new(new("numbers"), "text")],
    };

    [Fact]
    public void Assets_are_found_by_id_once_the_game_has_started()
    {
        Assert.False(_assets.TryGetSprite(new("icon"), out _));

        _assets.Initialize();

        Assert.Same(_assets.SpriteAssetSet[0].Sprite, _assets.GetSprite(new("icon")));
        Assert.Same(_assets.GameObjectAssetSet[0].GameObject, _assets.GetGameObject(new("stand")));
        Assert.Equal("text", _assets.GetConfigurationAsset<string>(new("numbers")));
        Assert.False(_assets.TryGetSprite(null, out _));
    }

    [Fact]
    public void What_is_missing_is_named()
    {
        _assets.Initialize();

        Assert.Equal("Can't find VideoClipAsset with id a", Fault(() => _assets.GetVideoClip(new("a"))));
        Assert.Equal("Can't find SpriteAsset with id ", Fault(() => _assets.GetSprite(new(""))));
        Assert.Equal("Can't find GameObjectAsset with id a", Fault(() => _assets.GetGameObject(new("a"))));
        Assert.Equal("Can't find ConfigurationAsset with id a", Fault(() => _assets.GetConfigurationAsset<string>(new("a"))));
        Assert.Equal(
            "ConfigurationAsset with id numbers is not of type System.Version",
            Fault(() => _assets.GetConfigurationAsset<Version>(new("numbers"))));
        Assert.Equal("assetId", Assert.ThrowsAny<ArgumentException>(() => _assets.GetGameObject(new(""))).ParamName);
    }

    [Fact]
    public void Two_assets_with_one_id_stop_the_start()
    {
        _assets.ConfigurationAssetSet.Add(new(new("numbers"), "other"));

        Assert.ThrowsAny<ArgumentException>(_assets.Initialize);
    }

    [Fact]
    public void Configuration_is_found_by_exactly_its_class()
    {
        var data = ConfigurationAssets.Create();
        var provider = new ConfigProviderService(data.GetListOfConfigs());

        Assert.Same(data.GameConfig, provider.Get<GameConfig>());
        Assert.Same(data.AssetDatabase, provider.Get<AssetDatabase>());
        Assert.Null(provider.Get<IAssetDatabase>());
        Assert.NotSame(data.GameConfig, ConfigurationAssets.Create().GameConfig);
    }

    [Fact]
    public void Installers_bind_the_assets_as_one_list()
    {
        using var runtime = new Runtime();
        using var container = Container.Start(runtime, new Assets());

        Assert.Equal("3.28.0", container.Resolve<IConfigProviderService>().Get<GameConfig>()!.Version);
        Assert.NotNull(container.Resolve<IAssetDatabase>().GetSprite(new("Skin.velkar_default")));
    }

    private static string Fault(Func<object> find) => Assert.Throws<ConfigurationException>(find).Message;

    private sealed class Assets : IInstaller
    {
        public void InstallBindings(Bindings bindings)
        {
            bindings.BindInstance(ConfigurationAssets.Create().GetListOfConfigs()).AsSelf().WithId(ConfigTypes.All);
            bindings.Bind<IConfigProviderService, ConfigProviderService>();
            bindings.BindGetter(container => container.Resolve<IConfigProviderService>().Get<AssetDatabase>()).AsInterfaces();
        }
    }

    private sealed class PlainSprite() : Sprite("icon", Vector2.One);

    private sealed class Pedestal : Component;
}
