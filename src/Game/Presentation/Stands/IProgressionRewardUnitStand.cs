using Skyline.Engine.Rendering;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Units.Presets;

namespace Skyline.Presentation.Stands;

/// <summary>A stand that renders one hero reward of a progression track into a texture.</summary>
public interface IProgressionRewardUnitStand
{
    void SetData(IProgressionUnitStandVisualInfo unitStandVisualInfo);

    void SetCharacter(UnitPreset unitPreset, Skin skin);

    void SetRenderTexture(Texture renderTexture);

    /// <summary>Moves the stand out of sight of those spawned before it.</summary>
    void SetPositionByOrder(int orderCount);

    void Kill();
}
