using System.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <summary>The stand on which a progression shows the hero it rewards.</summary>
public interface IProgressionUnitStandInfo
{
    GameObjectAssetId PrefabId { get; }

    Vector2 RenderTextureSize { get; }

    IReadOnlyList<IProgressionUnitStandVisualInfo> UnitStandVisualInfo { get; }
}
