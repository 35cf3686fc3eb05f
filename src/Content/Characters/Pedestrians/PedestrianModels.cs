using Skyline.Content.City.Planning;
using Skyline.Engine.Meshing;
using Skyline.Engine.Storage;

namespace Skyline.Content.Characters.Pedestrians;

/// <summary>Pedestrians by number and district. They share a few meshes and differ in their textures, so crowds are cheap.</summary>
/// <param name="cache">Keeps generated meshes and textures for the next start.</param>
public sealed class PedestrianModels(AssetCache? cache = null)
{
    /// <summary>How many different pedestrians walk in each district.</summary>
    public const int Count = PedestrianDesign.Shapes * 3;

    private readonly Lock _lock = new();
    private readonly Dictionary<(int Number, District District), CharacterModel> _models = [];
    private readonly Lazy<BodyModel>?[] _bodies = new Lazy<BodyModel>?[PedestrianDesign.Shapes];

    public IEnumerable<CharacterModel> All =>
        from district in Enum.GetValues<District>() from number in Enumerable.Range(0, Count) select this[number, district];

    public CharacterModel this[int number, District district = District.Business]
    {
        get
        {
            lock (_lock)
            {
                if (!_models.TryGetValue((number, district), out var model))
                {
                    _models.Add((number, district), model = Create(number, district));
                }

                return model;
            }
        }
    }

    /// <summary>The model whose meshes all pedestrians of this one's shape are drawn with.</summary>
    public CharacterModel BodyOf(int number) => this[number % PedestrianDesign.Shapes];

    private CharacterModel Create(int number, District district)
    {
        var (name, shape) = ($"Pedestrian {number} {district}", number % PedestrianDesign.Shapes);
        var design = new PedestrianDesign(shape, number, district);
        var definition = ModelDetail.Pedestrian.Define(name, design.Skeleton, design.Pieces());
        var body = _bodies[shape] ??= new Lazy<BodyModel>(() => BodyGenerator.Generate(definition));
        return new CharacterModel(name, definition, body, cache: cache);
    }
}
