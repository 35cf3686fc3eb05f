/*
 * Sets an image's sprite at each enable and leaves the choice to the subclass's GetSprite.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Assigns one of the build's sprites to an image.</summary>
public abstract class ConfiguredForBuildImageView : Component
{
    public Image? Image { get; init; }

    protected IConfigProviderService? ConfigProviderService { get; private set; }

    /// <summary>
    /// The service is optional, so GetSprite has to cope with a null ConfigProviderService.
    /// </summary>
    [Inject]
    public void Construct(IConfigProviderService? configProviderService = null) => ConfigProviderService = configProviderService;

    protected abstract Sprite? GetSprite();

    protected override void OnEnabled()
    {
        if (Image is not null)
        {
            // A null result is assigned too and replaces the image's earlier sprite.
            Image.Sprite = GetSprite();
        }
    }
}
