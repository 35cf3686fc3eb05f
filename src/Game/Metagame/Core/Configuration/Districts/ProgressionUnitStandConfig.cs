/*
 * Describes the stand that shows a hero: its prefab, the texture size it is rendered at and the
 * views for the levels.
 */
using System.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <inheritdoc cref="IProgressionUnitStandInfo"/>
public sealed class ProgressionUnitStandConfig : IProgressionUnitStandInfo
{
    public required GameObjectAssetId PrefabId { get; set; }

    /// <summary>The size in pixels of the render texture.</summary>
    public Vector2 RenderTextureSize { get; set; }

    public required List<ProgressionUnitStandVisualConfig> UnitStandVisualConfig { get; set; }

    /// <summary>
    /// Exposes the same list without copying it, which works because IReadOnlyList is covariant.
    /// Later changes to UnitStandVisualConfig show up here.
    /// </summary>
    public IReadOnlyList<IProgressionUnitStandVisualInfo> UnitStandVisualInfo => UnitStandVisualConfig;
}
