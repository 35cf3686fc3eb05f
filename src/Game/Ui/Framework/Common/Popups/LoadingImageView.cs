using Skyline.Engine.Ui;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Shows the splash sprite in other windows.</summary>
public sealed class LoadingImageView : ConfiguredForBuildImageView
{
    protected override Sprite? GetSprite() => ConfigProviderService?.Get<BuildSpritesConfig>()?.LoadingScreen;
}
