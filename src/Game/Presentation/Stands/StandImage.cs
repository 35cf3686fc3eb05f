using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Presentation.Stands;

/// <summary>Shows a stand's picture in the image on its object. Make the element square.</summary>
public sealed class StandImage : Component
{
    private IUnitStand _unitStand = null!;
    private ICharacterStandProgression _progressionStand = null!;
    private Image _image = null!;

    /// <summary>Shows the <see cref="ICharacterStandProgression"/> instead of the main stand.</summary>
    public bool ShowsProgressionStand { get; init; }

    [Inject]
    public void Construct(IUnitStand unitStand, ICharacterStandProgression progressionStand)
    {
        _unitStand = unitStand;
        _progressionStand = progressionStand;
    }

    protected override void OnCreated() => _image = Object.Require<Image>();

    protected override void OnLateFrame() => _image.Sprite = ShowsProgressionStand ? _progressionStand.Picture : _unitStand.Picture;
}
