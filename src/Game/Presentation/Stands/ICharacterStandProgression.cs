using Skyline.Engine.Ui;
using Skyline.Units.Presets;

namespace Skyline.Presentation.Stands;

/// <summary>The stand that shows a hero or skin just collected from a district's progression.</summary>
public interface ICharacterStandProgression
{
    /// <inheritdoc cref="IUnitStand.Picture"/>
    Sprite? Picture { get; }

    void SetActive(bool state);

    void SetCharacterVisibility(bool state);

    void SetCharacter(UnitPreset? unitPreset, Skin skin);
}
