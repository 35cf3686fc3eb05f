using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Content.Characters.Townsfolk;

/// <summary>The people who ask heroes for help.</summary>
internal sealed class TownsfolkDefinition : CharacterDefinition
{
    public static readonly UnitId Banker = new(nameof(Banker));
    public static readonly UnitId Boy = new(nameof(Boy));
    public static readonly UnitId MeterReader = new(nameof(MeterReader));
    public static readonly UnitId Mother = new(nameof(Mother));
    public static readonly UnitId Cook = new(nameof(Cook));
    public static readonly UnitId Monk = new(nameof(Monk));
    public static readonly UnitId Courier = new(nameof(Courier));

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Banker, static () => new BankerDesign()),
        new(Boy, static () => new BoyDesign()),
        new(MeterReader, static () => new MeterReaderDesign()),
        new(Mother, static () => new MotherDesign()),
        new(Cook, static () => new CookDesign()),
        new(Monk, static () => new MonkDesign()),
        new(Courier, static () => new CourierDesign()),
    ];

    public override ModelDetail Detail => ModelDetail.Boss;

    public override AnimationSet CreateAnimations(CommonAnimations common) => TownsfolkClips.CreateSet(common);
}
