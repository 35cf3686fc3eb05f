using System.Numerics;
using Skyline.Engine.Ui;
using Skyline.Units.Presets;

namespace Skyline.Presentation.Stands;

/// <summary>The main stand on which menus show a hero.</summary>
public interface IUnitStand
{
    /// <summary>What the stand's camera sees, on a transparent background; null while the stand is off.</summary>
    Sprite? Picture { get; }

    void SetActive(bool state);

    void SetCharacterVisibility(bool state);

    void SetCharacter(UnitPreset? unitPreset, Skin skin);

    /// <summary>Turns the camera around the hero, in degrees.</summary>
    void RotateCharacter(float angle);

    void ResetRotation();

    void SetHaloVisibility(bool state);

    void SetCharacterScale(Vector3 scale);

    void SetCharacterPosition(Vector3 position);

    /// <summary>True shows the hero alone, without the pedestal.</summary>
    void SetProgressionPreset(bool value);

    /// <summary>How much of the hero is revealed, 0..100.</summary>
    void SetBlackoutPercent(float percent);

    /// <summary>Waits a second, then moves the revealed share to this value within another.</summary>
    void SetNextPercent(float nextPercentValue);
}
