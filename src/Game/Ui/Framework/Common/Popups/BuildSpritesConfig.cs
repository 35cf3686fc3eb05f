using System.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>This build's splash and logo sprites, and their offsets in canvas units.</summary>
public sealed class BuildSpritesConfig
{
    public required Sprite LoadingScreen { get; init; }

    public required Sprite LogoImage { get; init; }

    public Sprite? AdditionalLogoImage { get; init; }

    public Vector2 LogoOffset { get; init; }

    public Vector2 ProgressBarOffset { get; init; }

    public Vector2 AdditionalLogoOffset { get; init; }

    public Vector2 AdditionalLogoSize { get; init; }
}
