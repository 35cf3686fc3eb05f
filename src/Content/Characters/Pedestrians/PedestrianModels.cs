using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Pedestrians;

/// <summary>Pedestrians by number. They share a few meshes and differ in their textures, so crowds are cheap.</summary>
public sealed class PedestrianModels
{
    private readonly Dictionary<int, CharacterModel> _models = [];
    private readonly Lazy<BodyModel>?[] _bodies = new Lazy<BodyModel>?[PedestrianDesign.Shapes];

    public CharacterModel this[int number]
    {
        get
        {
            if (!_models.TryGetValue(number, out var model))
            {
                var (name, shape) = ($"Pedestrian {number}", (int)((uint)number % PedestrianDesign.Shapes));
                var design = new PedestrianDesign(shape, number);
                var definition = ModelDetail.Pedestrian.Define(name, design.Skeleton, design.Pieces());
                var body = _bodies[shape] ??= new Lazy<BodyModel>(() => BodyGenerator.Generate(definition));
                _models.Add(number, model = new CharacterModel(name, definition, body));
            }

            return model;
        }
    }
}
