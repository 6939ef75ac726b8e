namespace Lanterns.Logic;

/// <summary>What all tables of design data have in common.</summary>
public interface IGameTable
{
    bool loaded { get; }

    /// <summary>It loads when the game starts; others when somebody asks.</summary>
    bool LoadsByItself { get; }

    /// <summary>This file is one of its own.</summary>
    bool Reads(string file);

    void Reset();

    void LoadData();
}
