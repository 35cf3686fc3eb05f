/*
 * Draws one hero reward into a texture that the caller supplies. SetData adjusts the camera and
 * the hero's rotation, SetCharacter places the model, and SetRenderTexture gives the camera its
 * target before switching it on.
 */
using System.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Units.Presets;

namespace Skyline.Presentation.Stands;

/// <inheritdoc cref="IProgressionRewardUnitStand"/>
public sealed class ProgressionRewardUnitStand : StandBase, IProgressionRewardUnitStand
{
    private const float OrderOffset = 100f;

    public required SceneObject CameraRoot { get; init; }

    public void SetData(IProgressionUnitStandVisualInfo unitStandVisualInfo)
    {
        // Adds to the present position, so a second call would shift the camera again.
        CameraRoot.Position += unitStandVisualInfo.CameraOffset;
        CharacterRoot.Rotation = unitStandVisualInfo.PlayerRotation;
        StandCamera.FieldOfView = unitStandVisualInfo.CameraFOV;
    }

    public void SetCharacter(UnitPreset unitPreset, Skin skin) => PlaceModel(unitPreset, skin);

    public void SetRenderTexture(Texture renderTexture)
    {
        StandCamera.Target = renderTexture;
        SetActive(true);
    }

    /// <summary>
    /// Also relative: an order of 3 moves the stand 300 units along X.
    /// </summary>
    public void SetPositionByOrder(int orderCount) => Object.Position += Vector3.UnitX * (orderCount * OrderOffset);

    public void Kill() => Object.Destroy();
}
