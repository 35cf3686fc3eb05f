using System.Runtime.InteropServices;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Rendering;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>The material that stands in on one platform.</summary>
public sealed record PlatformDependantMaterialConfig(OSPlatform Platform, Material MaterialToReplace);

/// <summary>Replaces a material of the template on the platforms that have one of their own.</summary>
public sealed class PlatformDependantMaterialRebinder : AbstractCutsceneRebinder
{
    public required Renderer Renderer { get; init; }

    public IReadOnlyList<PlatformDependantMaterialConfig> Configs { get; init; } = [];

    protected override void OnPrepare(Container container) =>
        Renderer.Material = Configs.FirstOrDefault(static config => RuntimeInformation.IsOSPlatform(config.Platform))?.MaterialToReplace
            ?? Renderer.Material;
}
