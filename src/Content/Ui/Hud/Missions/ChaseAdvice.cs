using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Player;
using Skyline.World.Cars;

namespace Skyline.Content.Ui.Hud.Missions;

/// <summary>Tells a hero who can't aim at a fleeing car, and so gets no highlights, what to do about it.</summary>
public sealed class ChaseAdvice : Component
{
    private IMissionCarsRepository _cars = null!;
    private IPlayerProvider _playerProvider = null!;

    public required UnitId Hero { get; init; }

    public required SceneObject Plate { get; init; }

    [Inject]
    public void Construct(IMissionCarsRepository cars, IPlayerProvider playerProvider)
    {
        _cars = cars;
        _playerProvider = playerProvider;
    }

    internal static void AddTo(UiKit kit, Element parent)
    {
        var style = new BoxStyle { Fill = Palette.Sun, Radius = 12f, Slant = 0.12f };
        foreach (var hero in new UnitId[] { new("Gromdar"), new("Quillon") })
        {
            var root = UiKit.Node(parent, $"Chase advice for {hero}").Pin(AnchorPoint.Top, 0f, 122f, 660f, 56f);
            var plate = UiKit.Shape(root, "Plate", style).Fill();
            plate.Object.IsActive = false;
            plate.Object.Add(new ElementGroup { BlocksInput = false });
            AutoPlay.Add(plate, WindowAnimations.PopIn());
            var label = kit.Phrase(plate, "Text", TextRole.Heading, $"chase.advice.{hero}");
            label.Color = Palette.Ink;
            label.Alignment = AnchorPoint.Center;
            label.IsWrapped = false;
            label.ShrinksToFit = true;
            label.Element.Fill(new Margins(20f, 0f, 20f, 0f));
            root.Object.Add(new ChaseAdvice { Hero = hero, Plate = plate.Object });
        }
    }

    protected override void OnFrame() => Plate.IsActive = _cars.HidingFromChaseCar is { IsExist: true, State.IsCrashed: false }
        && _playerProvider.Player is { IsExist: true } player && player.Stats.Preset.Id == Hero;
}
